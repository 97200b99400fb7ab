using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The island on which a paper star full of toys hangs, and a band plays.</summary>
internal static class PinataIsland
{
    /// <summary>Where the rope is tied.</summary>
    private static readonly Vector2 _beam = (0, 6.2f);

    /// <summary>How far the sky's sun is moved up.</summary>
    private const float OutOfSight = 4;

    /// <summary>How far away the band is heard. On the horizon it is half as far.</summary>
    private const float Hearing = 22;

    private static readonly Clip _sways = new("sways", 8, Sways(8, 4, 1)) { Loops = true, StaggersStart = true };

    private static readonly Clip _celebrates = new("celebrates", 3, Sways(3, 5, 2.2f));

    public static SceneObject Make()
    {
        var pinata = Pinata.Make();
        var root = PlayIsland.Make("island-pinata", [(pinata, _beam)], landmark: static () => Content.Figure("pinata"));
        var (island, rope, star) = (root.Get<Island>()!, pinata.Get<HangingRope>()!, pinata.GetBelow<PinataController>()!);
        island.onOpenComplete.Add(rope.Swing);
        island.onOpenComplete.Add(star.SetOnIsland);
        island.onClose.Add(star.SetNotOnIsland);
        island.onClose.Add(rope.Rest);
        // The gate has a sun of its own.
        island._skyPosition!.LocalPosition += (0, OutOfSight, 0);
        AddBand(root);

        var picture = root.Child("island-pinata")!;
        var machine = AnimatorMachine.Reactions(new("Sways", _sways), new MachineState("Celebrates", _celebrates));
        var animator = picture.Enliven(machine).Get<Animator>()!;
        star._onSuperHit.Add(() => animator.Set("Celebrates"));
        return root;
    }

    private static void AddBand(SceneObject root)
    {
        // One music at a time.
        root.GetBelow<IslandMusicPlayer>()!.onBoatVolume = 0;
        var band = new SoundSource { Clip = Content.Sound("fiesta"), Loops = true, Volume = 0 };
        root.Add("Band", band, new BoxCollider { Size = (2 * Hearing, 2 * SeaScene.Ceiling), IsTrigger = true },
            new TriggerZoneSoundController { _source = band });
    }

    /// <param name="times">How often the slowest of them sway.</param>
    private static ClipItem[] Sways(float seconds, int times, float strength) =>
    [
        Turn("sun", ToAndFro(seconds, times, -4 * strength, 4 * strength)),
        Turn("palm-leaves", ToAndFro(seconds, times, -2 * strength, 2 * strength)),
        Turn("cactus", ToAndFro(seconds, times, 3 * strength, -3 * strength)),
        Turn("flags-left", ToAndFro(seconds, times + 1, -2 * strength, 2 * strength)),
        Turn("flags-right", ToAndFro(seconds, times + 1, 2 * strength, -2 * strength)),
        Turn("lantern-left", ToAndFro(seconds, times, -5 * strength, 5 * strength)),
        Turn("lantern-right", ToAndFro(seconds, times, 5 * strength, -5 * strength)),
    ];
}
