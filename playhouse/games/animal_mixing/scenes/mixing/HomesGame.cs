using Playhouse.Gameplay;
using Playhouse.Shell;
using static Playhouse.Games.AnimalMixing.DragController;
using static Playhouse.Games.AnimalMixing.DragController.SideAnimal;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Whole animals look for their homes: the sky, the meadow and the lake. Those that fly or swim then cross the picture.</summary>
internal sealed class HomesGame() : MixingGame("Homes")
{
    private const float InBubble = 0.88f;

    // Travellers set out away from each other, so that none hides another in the preview.
    public override string Folder => "homes";

    protected override Animal[][] Groups =>
    [
        [
            new("home-bird", Up, (-0.3f, 4), InBubble, Movements.Fly, HomeClips.Bird) { Speed = 1.5f },
            new("home-butterfly", Up, (-6.2f, 3.5f), InBubble, HomeClips.Fluttering, Movements.Spin) { Speed = -0.8f },
            new("home-parrot", Up, (2.6f, 3), InBubble, Movements.Fly, HomeClips.Bird) { Speed = 1.2f },
            new("home-bee", Up, (-3.2f, 4), InBubble, HomeClips.Buzzing, HomeClips.Bee) { Speed = -1.1f },
        ],
        [
            new("home-rabbit", Middle, (-6.8f, 0.07f), InBubble, Movements.Idle, Movements.Hop),
            new("home-hedgehog", Middle, (-3.3f, -0.29f), InBubble, Movements.Idle, Movements.Sneeze),
            new("home-fox", Middle, (0.2f, -0.02f), InBubble, Movements.Idle, HomeClips.Fox),
            new("home-pig", Middle, (3.7f, -0.22f), InBubble, Movements.Idle, Movements.Laugh),
        ],
        [
            new("home-fish", Down, (0.4f, -4), InBubble, Movements.Swim, Movements.Spin) { Speed = 1.2f },
            new("home-seahorse", Down, (3.3f, -3.8f), InBubble, Movements.Swim, HomeClips.Seahorse) { Speed = 0.65f },
            new("home-octopus", Down, (-6, -4), InBubble, Movements.Swim, HomeClips.Octopus) { Speed = -0.7f },
            new("home-whale", Down, (-2.5f, -2.25f), InBubble, HomeClips.Spouting, HomeClips.Whale) { Speed = -0.9f, Wave = (0.06f, -0.95f) },
        ],
    ];

    protected override (SideAnimal Side, float Bottom, float Top)[] Bands => [(Up, 1.4f, 6), (Middle, -2, 1.8f), (Down, -6, -1.1f)];

    protected override (SpeechType Type, string[] Clips)[] Lines => [(SpeechType.IntroductionStart, ["say-home-start"])];

    protected override Color ShadowTint => Color.Parse("#24566a");

    protected override string Tune => "home-tune";

    protected override void AddScenery(SceneObject root)
    {
        var lakeside = root.AddBackdrop("home-backdrop");
        lakeside.Part("sun").Ticklish(Movements.Spin, "sparkle", pastime: MixingScenery.Beam);
        lakeside.Part("reeds").Ticklish(Movements.Wobble, "swish", pastime: MixingScenery.Breeze);
        lakeside.Part("seaweed-left").Ticklish(Movements.Wobble, "bubble", pastime: MixingScenery.Breeze);
        lakeside.Part("seaweed-right").Ticklish(Movements.Wobble, "bubble", pastime: MixingScenery.Breeze);
        lakeside.Part("shell").Ticklish(Movements.Bounce, "pop-small");
        foreach (var cloud in root.AddClouds(("home-cloud-a", -4.4f, 4.4f), ("home-cloud-b", 1.6f, 3.7f)).clouds)
            cloud.SceneObject.Ticklish(Movements.Squash, "swish");
    }

    protected override Clip Joy(SideAnimal side) => HomeClips.Joy;
}
