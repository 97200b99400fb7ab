using Playhouse.Gameplay;
using Playhouse.Shell;
using static Playhouse.Games.AnimalMixing.DragController;
using static Playhouse.Games.AnimalMixing.DragController.SideAnimal;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Four funny creatures on the savanna, each with the head of one animal, the body of a second and the legs of a third.</summary>
internal sealed class CreaturesGame() : MixingGame("Creatures")
{
    public override string Folder => "mixing";

    protected override Animal[][] Groups =>
    [
        [
            new("mix-lion-head", Up, (-7.1f, 1.8f), 0.78f, Movements.Idle, CreatureClips.Lion),
            new("mix-penguin-body", Middle, (-7.1f, -0.75f), 0.7f, Movements.Idle, CreatureClips.Penguin),
            new("mix-frog-legs", Down, (-7.1f, -3.05f), 0.66f, CreatureClips.Standing, CreatureClips.Frog),
        ],
        [
            new("mix-elephant-head", Up, (-3.5f, 1.6f), 0.66f, Movements.Idle, CreatureClips.Elephant),
            new("mix-ladybird-body", Middle, (-3.5f, -0.75f), 0.7f, Movements.Idle, CreatureClips.Ladybird),
            new("mix-flamingo-legs", Down, (-3.15f, -3.05f), 0.74f, CreatureClips.Standing, CreatureClips.Flamingo),
        ],
        [
            new("mix-giraffe-head", Up, (0.1f, 1.8f), 0.7f, Movements.Idle, CreatureClips.Giraffe),
            new("mix-sheep-body", Middle, (0.1f, -0.75f), 0.7f, Movements.Idle, CreatureClips.Sheep),
            new("mix-octopus-legs", Down, (0.1f, -3), 0.7f, CreatureClips.Standing, CreatureClips.Octopus),
        ],
        [
            new("mix-cow-head", Up, (3.7f, 1.55f), 0.7f, Movements.Idle, CreatureClips.Cow),
            new("mix-zebra-body", Middle, (3.7f, -0.75f), 0.7f, Movements.Idle, CreatureClips.Zebra),
            new("mix-crocodile-legs", Down, (4.1f, -3.05f), 0.66f, CreatureClips.Standing, CreatureClips.Crocodile),
        ],
    ];

    protected override (SideAnimal Side, float Bottom, float Top)[] Bands => [(Up, -0.3f, 6), (Middle, -2.5f, 1), (Down, -6, -1.5f)];

    protected override (SpeechType Type, string[] Clips)[] Lines => [(SpeechType.IntroductionStart, ["say-mix-start"])];

    protected override Color ShadowTint => Color.Parse("#5b4a70");

    protected override string Tune => "mix-tune";

    protected override void AddScenery(SceneObject root)
    {
        var savanna = root.AddBackdrop("mix-savanna");
        savanna.Part("sun").Ticklish(Movements.Spin, "sparkle", pastime: MixingScenery.Beam);
        savanna.Part("butterfly").Ticklish(Movements.Spin, "swish", pastime: MixingScenery.Flutter);
        savanna.Part("flower").Ticklish(Movements.Wobble, "boing", pastime: MixingScenery.Breeze);
        foreach (var cloud in root.AddClouds(("mix-cloud-a", -5.1f, 4.4f), ("mix-cloud-b", 3.3f, 4.25f)).clouds)
            cloud.SceneObject.Ticklish(Movements.Squash, "swish");
    }

    protected override Clip Joy(SideAnimal side) => side == Down ? CreatureClips.LegsJoy : CreatureClips.UpperJoy;
}
