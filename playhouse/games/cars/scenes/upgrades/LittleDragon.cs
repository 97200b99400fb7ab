using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A dragon that flaps its wing, and now and then puffs warm fire.</summary>
internal static class LittleDragon
{
    private const float Round = 5;

    /// <summary>The second of each round at which the fire comes.</summary>
    private const float Puff = 1.5f;

    /// <summary>The angle at which the flame leaves the snout, in degrees.</summary>
    private const float Rise = 24;

    private static readonly AnimatorMachine _machine = new() { States = [new("Rides", Rides())] };

    public static SceneObject Make(string drawing)
    {
        var upgrade = Content.Figure(drawing);
        var breath = upgrade.Get<Figure>()!.Part("fire").Add("Breath");
        breath.Transform.Angle = Rise;
        breath.Active = false;
        var flame = breath.Add(Content.Figure("cars/rocket-flame"));
        // It is drawn for a rocket, which leaves it behind.
        flame.Transform.Scale = new Vector3(-1, 1, 1);
        flame.Add(new ClipPlayer { First = Fire.Flicker });
        upgrade.Add(new Sound { clips = [Content.Sound("cars/dragon-puff")] });
        upgrade.Add(new Animator(_machine) { Enabled = false });
        upgrade.Add(new DragonFlameEnabled());
        return upgrade;
    }

    private static Clip Rides() => new("rides", Round,
        Clip.Turn("wing", Clip.ToAndFro(Round, 10, 10, -20)),
        // Up: before it sits the driver.
        Clip.Turn("head", (0, 0), (Puff - 0.5f, -8), (Puff - 0.1f, -8), (Puff, 26), (Puff + 0.9f, 24), (Puff + 1.2f, 0)),
        Clip.Turn("jaw", (Puff, 0), (Puff + 0.12f, -16), (Puff + 0.8f, -14), (Puff + 1, 0)),
        Clip.Show("lids", (0.4f, "closed"), (0.54f, null), (Puff - 0.3f, "closed"), (Puff, null), (4, "closed"), (4.14f, null)),
        Clip.Switch("Breath", (0, false), (Puff, true), (Puff + 1, false)),
        Clip.Scale("Breath", (Puff, 0.2f), (Puff + 0.2f, 1.6f), (Puff + 0.7f, 1.4f), (Puff + 1, 0.2f)),
        Clip.Call<Sound>(Puff, static sound => sound.PlaySoundClip(0)))
    {
        Loops = true,
    };
}
