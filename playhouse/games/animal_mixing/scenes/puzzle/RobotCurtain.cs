using Playhouse.Gameplay;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The curtain behind which the workshop becomes a stage, and the star that shines before it meanwhile.</summary>
internal static class RobotCurtain
{
    private const int Order = SortingOrders.Celebration + 10;

    // The middle of each half when it is closed, and its way from there until it is well out of sight.
    private const float ClosedX = 4.8f;
    private const float Way = 10;

    private static readonly Clip _close = new("close", 1.6f,
        Call(0, () => Content.Sound("whoosh").PlayOnce()),
        Move("Left", (0, 0, 0), (0.6f, Way, 0)),
        Move("Right", (0, 0, 0), (0.6f, -Way, 0)),
        Call<SwitchToShow>(0.7f, show => show.HideAttachments()),
        Call<SwitchToShow>(0.9f, show => show.SwitchBackground()),
        Call<SwitchToShow>(0.9f, show => show.SceneObject.GetAbove<Narrator>()!.SayNext(SpeechType.Greeting)),
        Call<SwitchToShow>(1.4f, show => show.PlayAnimation()));

    private static readonly Clip _open = new("open", 0.9f,
        Call(0, () => Content.Sound("swish").PlayOnce()),
        Move("Left", (0, Way, 0), (0.9f, 0, 0)),
        Move("Right", (0, -Way, 0), (0.9f, 0, 0)))
    { SkipsBlend = true };

    private static readonly Clip _billow = new("billow", 0.4f, Scale(Middle, (0, 1), (0.12f, 1.03f), (0.4f, 1)));

    private static readonly AnimatorMachine _curtain = new()
    {
        States = [new("away", Movements.Still), new("close", _close) { Transitions = [new("open")] }, new("open", _open)],
    };

    // Out of the apply button, to the middle, and off to where the next button will be.
    private static readonly Clip _shine = new("shine", 4,
        Move("Flight", (0, 4.5f, -3.65f), (0.6f, 0, 0), (1.6f, 0, 0), (2.4f, 7.6f, 3.75f)),
        Scale("star", (0, 0.5f), (0.6f, 1.15f), (0.85f, 0.95f), (1.1f, 1.05f), (1.6f, 1), (2.4f, 0.5f), (3.5f, 0.55f), (3.9f, 0)),
        Turn("star", (0, -200), (0.7f, 8), (1.1f, -8), (1.6f, 0), (2.4f, -360), (3, -350), (3.9f, -420)))
    { SkipsBlend = true };

    /// <summary>Adds the curtain. Its state "close" leads into the show; "open" begins with it closed.</summary>
    public static Animator AddTo(SceneObject root)
    {
        var curtain = root.Add("Curtain", new SortingGroup { Order = Order }, new SwitchToShow());
        foreach (var (name, side) in ((string, int)[])[("Left", -1), ("Right", 1)])
        {
            var cloth = curtain.Add(name, at: ((ClosedX + Way) * side, 0)).Add(Content.Figure("robot-curtain"));
            // A little wider than its half, so that no light comes through between the two.
            cloth.Transform.Scale = (-2.005f * side, 2, 1);
            cloth.WithTouchReaction(_billow, "rustle");
        }
        return curtain.Add(new Animator(_curtain));
    }

    public static SceneObject AddStar(SceneObject root)
    {
        var reward = root.Add("Reward", new SortingGroup { Order = Order + 1 });
        var sparks = Sparkle.Stars();
        sparks.PlayOnEnable = true;
        sparks.Duration = 2.8f;
        sparks.Loops = false;
        sparks.Rate = 70;
        sparks.Speed = (3, 8);
        sparks.Size = (0.9f, 1.8f);
        reward.Add("Flight", sparks).Add(Content.Figure("star", scale: 2.4f));
        reward.Add(new Animator(new AnimatorMachine { States = [new("shine", _shine)] }));
        reward.Active = false;
        return reward;
    }
}
