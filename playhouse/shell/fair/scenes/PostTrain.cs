using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>Snail's post train, which rides through a letterbox and a molehill. Mole waits above it.</summary>
internal static class PostTrain
{
    public static Ride Make()
    {
        var body = new SceneObject("PostTrain", Content.Figure("train-hill"));
        var mole = body.Add(Content.Figure("post-mole", 0.95f), at: (0.75f, 4.2f));
        var moleWaits = mole.Add(new Animator(new AnimatorMachine { States = ["wave"] }));
        var train = body.Add("Train", new SortingGroup());
        train.Add("Between tunnels", new PolygonRenderer { Points = [(-3, 0), (3, 0), (3, 5), (-3, 5)], Masking = Masking.Mask });
        var loco = Content.Figure("locomotive");
        loco.Get<Figure>()!.Part("driver").Add(Content.Figure("post-snail", 0.9f));
        var parcels = Content.Figure("wagon-parcels");
        var guest = Content.Figure("wagon-guest");
        guest.Get<Figure>()!.Part("passenger").Add(Content.Figure("post-frog"));
        train.Add(guest);
        train.Add(parcels);
        train.Add(loco);
        train.SetMaskingBelow(Masking.Inside);
        train.Child(0).Get<PolygonRenderer>()!.Masking = Masking.Mask;
        var drives = loco.Add(new Animator(new AnimatorMachine { States = ["ride"] }));
        var rolls = parcels.Add(new Animator(new AnimatorMachine { States = ["ride"] }));
        var follows = guest.Add(new Animator(new AnimatorMachine { States = ["ride"] }));
        train.Add(new TwoLevelTrain
        {
            _part = drives,
            _halts = 2,
            _secondsPerRound = 13,
            _cars = [(loco.Transform, 0), (parcels.Transform, 1.78f), (guest.Transform, 3.12f)],
            _reach = 3.3f,
            _lowerTrack = 0.74f,
            _upperTrack = 2.9f,
            _upperSize = 0.72f,
            _start = 1,
        });
        body.Add(Content.Figure("train-tunnels"));
        return new()
        {
            Body = body,
            Parts = [(drives, 0), (rolls, 0), (follows, 0), (moleWaits, 0.6f)],
            Seconds = 13,
            Sound = Content.Sound("tap"),
            PlayButton = (2.7f, 5.6f),
        };
    }
}
