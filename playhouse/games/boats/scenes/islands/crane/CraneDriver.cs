using Playhouse.Games.Vehicles;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Boats.SailorClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The raccoon in the crane's cabin, behind its levers.</summary>
internal static class CraneDriver
{
    /// <summary>The scale of his drawing.</summary>
    private const float Size = 0.36f;

    private static readonly Vector2 _seat = (0, 0.85f);

    /// <summary>Moves both levers, with his eyes on the load.</summary>
    private static readonly Clip _steers = Loop("steers", 1.2f,
    [
        Turn("body", ToAndFro(1.2f, 1, -4, 4)),
        Turn("head", ToAndFro(1.2f, 1, -10, -3)),
        Turn("arm-left", ToAndFro(1.2f, 1, -112, -142)),
        Turn("arm-right", ToAndFro(1.2f, 1, 142, 112)),
        .. Ears((0, -10)),
        Gaze((0, 1, -0.8f)),
    ]);

    /// <summary>Pulls a lever, which raises the hook.</summary>
    private static readonly Clip _pulls = Act("pulls", 0.6f,
    [
        Turn("body", (0, 0), (0.12f, 8), (0.6f, 0)),
        Turn("head", (0, -8), (0.15f, 6), (0.6f, 0)),
        Turn("arm-right", (0, 100), (0.14f, 146), (0.6f, 100)),
        Gaze((0, 1, 0), (0.6f, 0.8f, 0)),
    ]);

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters =
        [
            Parameter.Bool("Crane"), Parameter.Trigger(CraneHero.craneMoveTag), Parameter.Trigger(CraneHero.CheerTag),
        ],
        FromAny = [new("Cheers", CraneHero.CheerTag)],
        States =
        [
            new("Sitting", SailorSeaAnimations.Sitting)
            {
                Transitions = [new("Steers", "Crane") { Blend = 0.15f }, new("Pulls", CraneHero.craneMoveTag)],
            },
            new("Steers", _steers)
            {
                Transitions = [new("Pulls", CraneHero.craneMoveTag), new("Sitting", "!Crane") { Blend = 0.2f }],
            },
            new("Pulls", _pulls) { Transitions = [new("Steers", "Crane"), new("Sitting") { Blend = 0.2f }] },
            new("Cheers", Common.Jump)
            {
                Behaviours = [new HeroSoundOnEnter(static voice => voice.PlayRandomCheerful())],
                Transitions = [new("Sitting") { Blend = 0.25f }],
            },
        ],
    };

    public static SceneObject Make()
    {
        var driver = new SceneObject("Driver", new SortingGroup(),
            new CraneHero { _heroDatum = IslandHeroes.Make(_machine, Size, HideTail) });
        driver.Transform.LocalPosition = _seat;
        return driver;
    }

    /// <summary>The cabin has no room for it.</summary>
    private static void HideTail(SceneObject raccoon) => raccoon.Get<Figure>()!.Part("tail").Active = false;
}
