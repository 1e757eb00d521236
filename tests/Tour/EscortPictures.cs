/*
 * Plays the chosen escort missions one after another and saves pictures of the cargo at set
 * moments. Run picks the mission numbers from the words, shares one album among them and makes a
 * new EscortPictures for each. Its Take is one continuous fight in a fixed order, so a step relies
 * on the damage, position and pause that the steps before it left behind. The inner Take plays on
 * and photographs, and for mission 1 adds a close view.
 */
using ActionKit;

namespace Tour;

/// <summary>Photographs escort missions: the road from above, and the cargo as it waits, drives, is hurt and breaks.</summary>
sealed class EscortPictures(Album album, int number)
{
    const string Upright = "--upright";

    public static void Run(string folder, string[] words)
    {
        string[] missions = words.Except([Upright]).Choose(["1", "2", "3", "4", "5", "6"]);
        using var album = words.Contains(Upright) ? new Album(folder, 540, 960) : new Album(folder, 1280, 720);
        foreach (int number in missions.Select(int.Parse)) new EscortPictures(album, number).Take();
    }

    void Take()
    {
        // Missions count from 1 in the words and the file names but from 0 in EscortBattle:
        // mission 1 is battle 0.
        using var battle = new EscortBattle(number - 1);
        album.FitScreen();
        album.TakeFromAbove($"{number}-above");
        BattleTest.Robot.Health!.Immune = EscortBattle.CargoHealth.Immune = true;
        Take("sets-off", after: 1);
        Take("drives", after: 7);
        EscortBattle.SendAway();
        EngineTest.Play(0.5f);
        Hurt(0.05f);
        Take("strayed-from", after: 0.2f);
        EscortBattle.ReturnToCargo();
        battle.Pilot.PlayUntil(() => EscortBattle.IsAtStop, 60);
        Take("stops", after: 5);
        GameManager.Instance!.RequestPause();
        EngineTest.Play(1);
        album.Take($"{number}-pause");
        Take("goes-on", after: 1);
        Hurt(0.6f);
        EngineTest.Play(0.05f);
        Take("hurt", after: 2);
        EscortBattle.SendAway();
        // The pilot stays off the steering for the rest of the mission; ReturnToCargo moves the
        // robot back.
        battle.Pilot.Steers = false;
        battle.Pilot.PlayUntil(() => EscortBattle.IsWaiting, 60);
        Take("waits", after: 1);
        EscortBattle.ReturnToCargo();
        Take("sets-off-again", after: 1);
        // A share of 1 asks for the whole maximum, whatever the hits of 0.05 and 0.6 have left.
        Hurt(1);
        Take("broken", after: 0.9f);
        EngineTest.Play(3);
        album.Take($"{number}-splash");

        // Nobody else may, or the cargo would break before its time.
        static void Hurt(float share)
        {
            EscortBattle.CargoHealth.Immune = false;
            EscortBattle.CargoHealth.Damage(share * EscortBattle.CargoHealth.Maximum);
            EscortBattle.CargoHealth.Immune = true;
        }

        void Take(string name, float after)
        {
            float end = Clock.Now + after;
            // The running clock is demanded as well, so that no picture falls into a moment at
            // which the game stands still.
            battle.Pilot.PlayUntil(() => Clock.Now >= end && Clock.Scale > 0);
            album.Take($"{number}-{name}");
            if (number == 1) album.TakeThrough(Closeup(), $"{number}-{name}-close");
        }
    }

    static SceneObject Closeup()
    {
        const float Distance = 7.5f;
        var cargo = EscortBattle.Cargo;
        var ahead = Vector3.FromYaw(cargo.ModelTransform.Forward.Yaw + 30);
        var eye = Objects.New("Closeup").With(new Camera { FieldOfView = 38 });
        eye.Transform.Position = cargo.Transform.Position + ahead * Distance + Vector3.Up * 6;
        // Aims one unit above the cargo's origin: from 6 up and 7.5 away the view drops by 5,
        // about 34 degrees.
        eye.Transform.Forward = cargo.Transform.Position + Vector3.Up - eye.Transform.Position;
        return eye;
    }
}
