using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>Snail drives, the parcels follow, and Frog comes along.</summary>
internal static class PostTrainCars
{
    /// <summary>Between the tunnels, and a little into them.</summary>
    private static readonly Vector2[] _seen = [(-3, 0), (3, 0), (3, 4.6f), (-3, 4.6f)];

    private static readonly Clip _rides = new("rides", 1.2f,
        Turn("wheel*", Key.Linear(0, 0), Key.Linear(1.2f, -360)),
        Lift("body*", ToAndFro(1.2f, 3, 0, 0.035f)))
    { Loops = true };

    private static readonly Clip _smokes = new("smokes", 1.2f,
        Switch("puff-1", (0, true)),
        Move("puff-1", (0, 0, 0), (1.2f, -0.6f, 0.8f)),
        Scale("puff-1", (0, 0.3f), (0.5f, 1), (1.2f, 0)),
        Switch("puff-2", (0, true)),
        Move("puff-2", (0, -0.3f, 0.4f), (0.59f, -0.6f, 0.8f), Jump(0.6f, 0), (1.2f, -0.3f, 0.4f)),
        Scale("puff-2", (0, 1), (0.59f, 0), Jump(0.6f, 0.3f), (1.1f, 1), (1.2f, 1)))
    { Loops = true };

    private static readonly Clip _enjoys = new("enjoys", 4,
        Turn("head", (0, 0), (0.7f, 5), (1.6f, -5), (2.5f, 5), (3.2f, -2), (4, 0)),
        Turn("feeler*", ToAndFro(4, 6, 0, -9)),
        Turn("arm-left", (0, 0), (0.3f, -140), (0.6f, -115), (0.9f, -140), (1.2f, -115), (1.6f, 0)),
        Turn("arm-right", (2, 0), (2.3f, 140), (2.6f, 115), (2.9f, 140), (3.2f, 115), (3.6f, 0)),
        Show("mouth", (0.2f, "open"), (3.7f, null)),
        Show("lids", (0.6f, "happy"), (1.7f, null), (2.4f, "closed"), (2.53f, null), (3.3f, "closed"), (3.43f, null)))
    { Loops = true };

    /// <summary>All that moves; the train itself goes with the first.</summary>
    public static Animator[] Add(SceneObject train)
    {
        var guest = train.Add(Content.Figure("wagon-guest"));
        var parcels = train.Add(Content.Figure("wagon-parcels"));
        var engine = train.Add(Content.Figure("locomotive"));
        foreach (var car in (SceneObject[])[guest, parcels, engine])
            car.DarkenAtNight();
        var frog = guest.Get<Figure>()!.Part("body-passenger").Add(RideParts.Hero("post-frog", 1));
        var snail = engine.Get<Figure>()!.Part("body-driver").Add(RideParts.Hero("post-snail", 0.9f));
        var smoke = engine.Get<Figure>()!.Part("body-smoke").AddSmoke();
        engine.Add(RideLights.Light("bulb-lit"), at: (1.03f, 0.7f)).Transform.Scale = (1.8f, 1.8f, 1);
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
        return [rides, parcels.Runs(_rides), guest.Runs(_rides), smoke, snail.Runs(_enjoys), frog.Runs(_enjoys)];
    }

    public static Animator AddSmoke(this SceneObject chimney)
    {
        foreach (var name in (string[])["puff-1", "puff-2"])
        {
            var puff = chimney.Add(name, RideParts.Picture("train-puff"));
            puff.Active = false;
        }
        return chimney.Runs(_smokes);
    }

    private static Key Jump(float time, float value) => new(time, value, value);
}
