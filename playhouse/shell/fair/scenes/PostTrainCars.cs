/*
 * Puts the train together from three cars, seats Frog and Snail, and hands its parts to a
 * TwoLevelTrain along with the engine's animator. A mask limits where the train is seen. AddSmoke
 * also serves other chimneys, such as the one on the hill.
 */
using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>Snail drives, the parcels follow, and Frog comes along.</summary>
internal static class PostTrainCars
{
    /// <summary>The area in which the train is seen: between the tunnels, and a little into them.</summary>
    private static readonly Vector2[] _seen = [(-3, 0), (3, 0), (3, 4.6f), (-3, 4.6f)];

    /// <summary>
    /// A full turn at even speed ends where it began, so the wheels roll on without a jerk.
    /// </summary>
    private static readonly Clip _rides = new("rides", 1.2f,
        Turn("wheel*", Key.Linear(0, 0), Key.Linear(1.2f, -360)),
        Lift("body*", ToAndFro(1.2f, 3, 0, 0.035f)))
    { Loops = true };

    /// <summary>
    /// The second puff runs half a cycle behind the first: it starts midway, shrinks to nothing at
    /// 0.59 and is back at the chimney at 0.6.
    /// </summary>
    private static readonly Clip _smokes = new("smokes", 1.2f,
        Switch("puff-1", (0, true)),
        Move("puff-1", (0, 0, 0), (1.2f, -0.6f, 0.8f)),
        Scale("puff-1", (0, 0.3f), (0.5f, 1), (1.2f, 0)),
        Switch("puff-2", (0, true)),
        Move("puff-2", (0, -0.3f, 0.4f), (0.59f, -0.6f, 0.8f), (0.6f, 0, 0), (1.2f, -0.3f, 0.4f)),
        Scale("puff-2", (0, 1), (0.59f, 0), (0.6f, 0.3f), (1.1f, 1), (1.2f, 1)))
    { Loops = true };

    /// <summary>All that moves; the train itself goes with the first.</summary>
    public static Animator[] AddTo(SceneObject train)
    {
        var guest = train.Add(Content.Figure("wagon-guest"));
        var parcels = train.Add(Content.Figure("wagon-parcels"));
        var engine = train.Add(Content.Figure("locomotive"));
        // Done before anyone boards, so that passengers and the engine's lamp keep their own night
        // colors.
        foreach (var car in (SceneObject[])[guest, parcels, engine])
            car.DarkenAtNight();
        // Parts named "body" and something more are lifted by _rides, so whoever sits in them bobs
        // along.
        var frog = guest.Get<Figure>()!.Part("body-passenger").Add(RideParts.Hero("post-frog", 1));
        var snail = engine.Get<Figure>()!.Part("body-driver").Add(RideParts.Hero("post-snail", 0.9f));
        var smoke = engine.Get<Figure>()!.Part("body-smoke").AddSmoke();
        engine.Add(RideLights.Light("bulb-lit"), at: (1.03f, 0.7f)).Transform.Scale = (1.8f, 1.8f, 1);
        // Works on what is below the train, so it follows all that comes aboard. The mask is added
        // after it and keeps its own setting.
        train.SetMaskingBelow(Masking.Inside);
        train.Add("Seen", new PolygonRenderer { Points = _seen, Masking = Masking.Mask });

        var rides = engine.Runs(_rides);
        train.Add(new TwoLevelTrain
        {
            _part = rides,
            _secondsPerRound = 14,
            _halts = 2,
            _cars = [(engine.Transform, 0), (parcels.Transform, 1.76f), (guest.Transform, 3.1f)],
            _reach = 3.3f,
            _lowerTrack = 0.74f,
            _upperTrack = 2.9f,
            _upperSize = 0.72f,
            _start = 1.12f,
        });
        return [rides, parcels.Runs(_rides), guest.Runs(_rides), smoke, snail.Runs(RideParts.Enjoys), frog.Runs(RideParts.Enjoys)];
    }

    /// <summary>
    /// Adds the puffs under the names that _smokes looks for. They stay inactive until that clip
    /// switches them on at its start.
    /// </summary>
    public static Animator AddSmoke(this SceneObject chimney)
    {
        foreach (var name in (string[])["puff-1", "puff-2"])
        {
            var puff = chimney.Add(name, RideParts.Picture("train-puff"));
            puff.Active = false;
        }
        return chimney.Runs(_smokes);
    }
}
