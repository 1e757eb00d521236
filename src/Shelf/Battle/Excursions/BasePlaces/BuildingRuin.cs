/*
 * Blows up its building after the death of a shield. While active it listens to life events, and a
 * fitting one starts BlowUp, which waits, plays the blast and deactivates the whole object. The
 * delay depends on whether the object is the base.
 */
using System.Collections;
using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>Without the shield the building beside it blows up: the base itself last, since the others are part of it.</summary>
sealed class BuildingRuin : Script, IBusListener<LifeEvent>
{
    const float First = 0.25f, Last = 1.3f;

    FeedbackPlayer blast = null!;

    protected override void OnCreated() => blast = Object.Playing(
        Sound("explosion"), new CameraShakeFeedback(0.7f),
        Burst(BattleEffects.Bang, Shots.Yellow, scale: 2.6f, height: 1),
        Burst(BattleEffects.Pop, Colour.Hex(Livery.Ivory), scale: 2, height: 1),
        Burst(BattleEffects.Puff, Colour.Hex(0x3A3F5C, 0.85f), scale: 3, height: 0.8f),
        Burst(BattleEffects.Scorch, Colour.Hex(0x161A2E, 0.4f), scale: 2));

    public void OnBusEvent(LifeEvent e)
    {
        // Deaths of other characters arrive here too; only a health with a SphereShield beside it
        // counts.
        if (e.Kind == LifeEventKind.Death && e.Health.Get<SphereShield>() is not null) Run(BlowUp());
    }

    protected override void OnActivated() => this.ListenToBus();

    IEnumerator BlowUp()
    {
        // The others draw a delay between 0.25 and 1.3 - 0.25 = 1.05, so the base at 1.3 follows
        // the latest of them by at least 0.25.
        yield return Wait.Seconds(Get<SphereBase>() is null ? Rand.Range(First, Last - First) : Last);
        blast.Play();
        Object.Active = false;
    }
}
