/*
 * Shows the talents popup with new, partly raised and fully learnt talents, in the middle of a
 * roll, and beside its supply and booster popups. Learn and Grow write levels straight into the
 * talent data and need not mark it as changed, because SampleStage.Open marks all controllers
 * after the preparations.
 */
using Game;

namespace Harness;

public sealed class TalentSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("talents-new", PopupType.TalentsPopup),
        Sample.Popup("talents-grown", PopupType.TalentsPopup).Given(_ => Grow()),
        Sample.Popup("talents-learnt", PopupType.TalentsPopup).Given(_ => Learn()),
        Sample.Popup("talents-roulette", PopupType.TalentsPopup).Given(stage => stage.Give(coins: 500, gems: 20))
            .Then(stage => stage.Press("Roll")).Settling(2.5f).IgnoringEscape(),
        Sample.Popup("talents-supply", PopupType.TalentSupplyPopup),
        Sample.Popup("talents-booster", PopupType.TalentsBoosterPopup).Given(_ => Grow()),
    ];

    static void Learn()
    {
        foreach (var talent in Manager<TalentsManager>().AllTalents)
            Controller<TalentsModelController>().GetTalentData(talent.Type).Level = talent.LevelsCount;
    }

    static void Grow()
    {
        // The remainder is taken before the addition, so levels cycle from 1 to 4: type 0 gets 1,
        // type 3 gets 4, type 4 gets 1 again.
        foreach (var type in Enum.GetValues<TalentType>())
            Controller<TalentsModelController>().GetTalentData(type).Level = 1 + (int)type % 4;
    }
}
