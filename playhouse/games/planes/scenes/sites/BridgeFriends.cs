/*
 * Makes the figures that keep the child company at the bridges, each with a machine of reactions
 * over a resting loop. Bridges places the crane itself and hands its animator to the hooks, while
 * AddSnails puts the car into the game and returns the SnailFamily that is told when to arrive and
 * cross.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The badger who works the crane, and the snails who want to cross.</summary>
internal static class BridgeFriends
{
    public const string Works = "Works";
    /// <summary>
    /// Both machines have a state of this name, so a tap and a finished bridge can ask for the same
    /// movement.
    /// </summary>
    public const string Cheers = SnailFamily.Cheers;

    /// <summary>The sorting order of the snails, before the bridge and behind the hooks.</summary>
    private const int CarOrder = 30;

    private static readonly AnimatorMachine _badger = AnimatorMachine.Reactions(
        new("Waits", SkyClipBuilder.Rest(6, SkyClipBuilder.Sways("head", 6, 3), SkyClipBuilder.Blinks(2.1f, "eye-*"))),
        new MachineState(Works, new Clip("works", 1.2f,
            Turn("arm", (0, 0), (0.25f, 14), (0.8f, -14), (1.2f, 0)),
            Turn("lever", (0, 0), (0.25f, 14), (0.8f, -14), (1.2f, 0)),
            Turn("head", (0, 0), (0.3f, -6), (0.8f, 5), (1.2f, 0)))),
        new MachineState(Cheers, new Clip("cheers", 1.8f,
            Turn("arm", ToAndFro(1.6f, 4, 0, 40)),
            Turn("head", ToAndFro(1.6f, 3, -8, 8)),
            SkyClipBuilder.Cheers(until: 1.7f))));

    /// <summary>
    /// The movements are timed to 2.4 seconds and the cheering face to 2.5, so all of it is over
    /// before the clip ends at 2.6.
    /// </summary>
    private static readonly AnimatorMachine _snails = AnimatorMachine.Reactions(
        new("Waits", SkyClipBuilder.Rest(5,
            SkyClipBuilder.Sways("snail", 5, 2.5f),
            SkyClipBuilder.Sways("child", 5, 4, at: 0.3f),
            SkyClipBuilder.Blinks(1.4f, "eye-*"))),
        new MachineState(Cheers, new Clip("cheers", 2.6f,
            Lift("child", ToAndFro(2.4f, 6, 0, 0.16f)),
            Turn("snail", ToAndFro(2.4f, 4, -5, 6)),
            Turn("arm", ToAndFro(2.4f, 5, 0, 25)),
            SkyClipBuilder.Cheers(until: 2.5f))));

    public static SceneObject MakeCrane()
    {
        var crane = Content.Figure("bridge-crane");
        crane.Add(new Animator(_badger));
        crane.Add(new CornerTouchFilter());
        return crane.WithTouchReaction(Cheers, "badger-hey");
    }

    /// <summary>
    /// The family holds the very animator and engine that are added to the scene here. The height
    /// of the road is measured within the game.
    /// </summary>
    public static SnailFamily AddSnails(SceneObject game, float road)
    {
        var car = Content.Figure("bridge-car");
        var family = new SnailFamily
        {
            _animator = car.Add(new Animator(_snails)),
            _engine = new SoundSource { Clip = Content.Sound("snail-car"), Loops = true },
            _toot = Content.Sound("snail-toots"),
        };
        foreach (var wheel in (string[])["wheel-1", "wheel-2"])
            car.Get<Figure>()!.Part(wheel).Add(new RollingWheel { _radius = 0.26f });
        car.Add(new CornerTouchFilter());
        car.WithTouchReaction(Cheers, "snail-toots");
        // Order 30 lies above the parts, which take 10 to 15, and below the crane at 60.
        game.Add("Snails", at: (SnailFamily.WaitsAt, road), new SortingGroup { Order = CarOrder }, family._engine, family, car);
        return family;
    }
}
