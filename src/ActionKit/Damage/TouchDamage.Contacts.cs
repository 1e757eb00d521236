using System.Runtime.InteropServices;

namespace ActionKit;

// Who touches it, and since when. It looks for itself in every frame, because some areas are switched on for a single one.
public sealed partial class TouchDamage
{
    public ContactKinds Contacts = ContactKinds.All;

    /// <summary>Off when somebody else finds the contacts and reports them to <see cref="Touch"/>, as a projectile does.</summary>
    public bool FindsContacts = true;

    readonly List<Visit> visits = new(capacity: 1);
    readonly List<Collider> areas = [];
    Character? bearer;
    int componentsSeen, areaActivations;

    protected override int Order => FrameOrder.TouchDamage;

    /// <summary>Reports a contact in this frame; one that is not reported again has ended. Tells whether it was a hit.</summary>
    public bool Touch(Collider other, bool byTrigger = true)
    {
        var (enter, stay) = byTrigger || other.IsTrigger
            ? (ContactKinds.TriggerEnter, ContactKinds.TriggerStay)
            : (ContactKinds.CollisionEnter, ContactKinds.CollisionStay);
        if ((Contacts & (enter | stay)) == 0 || !other.IsRunning || !TargetLayers.Has(other.Object.Layer)) return false;
        if (other.InParents<Health>() is not { } target || IsOwn(target)) return false;

        ref var visit = ref VisitOf(target, other, out bool entered);
        bool due = entered || !visit.Seen && (Contacts & stay) != 0 && (InvincibilityDuration > 0 || !visit.WasHit);
        visit.Seen = true;
        if (!due || !target.CanTakeDamage) return false;

        visit.WasHit = true;
        return Strike(target);
    }

    protected override void OnActivated()
    {
        bearer = InParents<Character>();
        lastPosition = Transform.Position;
        visits.Clear();
    }

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;
        if (FindsContacts && Contacts != ContactKinds.None && bearer is not { IsDead: true }) FindContacts();
        if (visits.Count > 0) EndVisits();
        if (KnockbackDirection == KnockbackDirection.Speed) lastPosition = Transform.Position;
    }

    bool IsOwn(Health target) => Object.IsWithin(target.Object) || Owner?.IsWithin(target.Object) == true;

    void FindContacts()
    {
        FollowAreas();
        foreach (var area in CollectionsMarshal.AsSpan(areas))
        {
            if (!area.IsRunning) continue;
            foreach (var other in Overlap.Of(area, TargetLayers))
                if (IsRunning && area.IsRunning) Touch(other, area.IsTrigger);
        }
    }

    /// <summary>Colliders may be added at any time, and one that is switched on starts new contacts.</summary>
    void FollowAreas()
    {
        if (componentsSeen != Object.Components.Count)
        {
            componentsSeen = Object.Components.Count;
            areas.Clear();
            for (int i = 0; i < componentsSeen; i++)
                if (Object.Components[i] is Collider area) areas.Add(area);
        }

        int activations = 0;
        foreach (var area in areas) activations += area.Activations;
        if (activations != areaActivations) visits.Clear();
        areaActivations = activations;
    }

    ref Visit VisitOf(Health target, Collider through, out bool entered)
    {
        foreach (ref var visit in CollectionsMarshal.AsSpan(visits))
        {
            if (visit.Target != target) continue;

            // It went back to its pool and came out again at the same place.
            entered = visit.Through.Activations != visit.Activations;
            if (entered) visit = new Visit(target, through, through.Activations);
            return ref visit;
        }

        entered = true;
        visits.Add(new Visit(target, through, through.Activations));
        return ref CollectionsMarshal.AsSpan(visits)[^1];
    }

    void EndVisits()
    {
        visits.RemoveAll(static visit => !visit.Seen);
        foreach (ref var visit in CollectionsMarshal.AsSpan(visits)) visit.Seen = false;
    }

    /// <summary>One stay of a victim in the area, however many colliders either has.</summary>
    record struct Visit(Health Target, Collider Through, int Activations, bool Seen = false, bool WasHit = false);
}
