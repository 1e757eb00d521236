namespace Engine;

public abstract partial class Script
{
    /// <summary>A collider of this object, or one that its body carries, has met another, and one of the two is a trigger.</summary>
    protected virtual void OnTouchBegin(Collider other) { }

    /// <summary>At each later test while the touch lasts: at least once a frame.</summary>
    protected virtual void OnTouchStay(Collider other) { }

    /// <summary>They have moved apart. It does not come when one of them is switched off.</summary>
    protected virtual void OnTouchEnd(Collider other) { }

    /// <summary>As <see cref="OnTouchBegin"/>, when both are solid.</summary>
    protected virtual void OnHitBegin(Contact contact) { }

    protected virtual void OnHitStay(Contact contact) { }
    protected virtual void OnHitEnd(Contact contact) { }

    internal void Tell(Callbacks news, Contact contact)
    {
        try
        {
            switch (news)
            {
                case Callbacks.TouchBegin: OnTouchBegin(contact.Collider); break;
                case Callbacks.TouchStay: OnTouchStay(contact.Collider); break;
                case Callbacks.TouchEnd: OnTouchEnd(contact.Collider); break;
                case Callbacks.HitBegin: OnHitBegin(contact); break;
                case Callbacks.HitStay: OnHitStay(contact); break;
                case Callbacks.HitEnd: OnHitEnd(contact); break;
            }
        }
        catch (Exception error)
        {
            Log.Exception(error, this);
        }
    }
}
