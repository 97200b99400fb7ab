using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials.Answer;

/// <summary>The raccoon, who asks for a color with its sign. To a child who rests, the hand shows which balloon has it.</summary>
internal sealed class Caller : Hints<Balloon>
{
    internal ColorSign _sign = null!;
    internal OpenSky _sky = null!;
    internal Narrator _narrator = null!;
    internal HintHand _hand = null!;

    private static readonly Clip _hold = new("hold", 3, Clip.Turn("arm-right", (0, 74), (1.5f, 78), (3, 74))) { Loops = true };

    /// <summary>Shakes its head and a paw, but smiles.</summary>
    private static readonly Clip _decline = new("decline", 1.4f,
        Clip.Turn("head", (0, 0), (0.16f, 9), (0.38f, -11), (0.6f, 11), (0.82f, -9), (1.04f, 5), (1.3f, 0)),
        Clip.Move("face", (0, 0, 0), (0.16f, -0.03f, 0), (0.38f, 0.034f, 0), (0.6f, -0.034f, 0), (0.82f, 0.028f, 0), (1.1f, 0, 0)),
        Clip.Turn("ear*", (0, 0), (0.22f, -9), (0.44f, 10), (0.66f, -10), (0.88f, 7), (1.2f, 0)),
        Clip.Turn("arm-left", (0, 0), (0.2f, -72), (0.4f, -40), (0.6f, -74), (0.8f, -40), (1, -68), (1.4f, 0)))
    { ForFigures = true };

    private static readonly AnimatorMachine _machine = new()
    {
        States =
        [
            new("idle"),
            new("cheer") { Transitions = [new("idle")] },
            new("decline", _decline) { Transitions = [new("idle")] },
            new("laugh") { Transitions = [new("idle")] },
            new("dance"),
        ],
        Above = [new("Sign", new MachineState("hold", _hold))],
    };

    private bool _hasCaught;
    private Transform _paw = null!;

    /// <summary>Both pauses begin while the balloons still rise.</summary>
    public Caller()
    {
        _newcomerPause = 6;
        _pause = 8;
    }

    /// <summary>Null while nothing is asked for.</summary>
    public Balloon? Asked { get; private set; }

    protected override bool KnowsStep => _hasCaught;

    protected internal override void OnWake()
    {
        var raccoon = Get<Figure>()!;
        _paw = raccoon.Part("arm-left").Add("Paw", at: (-0.56f, -1.07f)).Transform;
        var grip = raccoon.Part("arm-right").Add("Grip", at: (0.56f, -1.07f)).Transform;
        grip.LocalAngles = (0, 0, -102);
        _sign.HoldIn(grip);
        _sign.SceneObject.Add(new TouchReaction { _sound = Content.Sound("swish"), _reaction = AskAgain });
        SceneObject.Add(new Animator(_machine));
        SceneObject.WithTouchReaction("laugh", "meadow/giggle");
    }

    public void Ask(BaseGameplayData task)
    {
        var color = task.GetVisualizationData<ChoiceGameplayData>()!.Right.GetSelectedObjectType(0);
        Asked = _sky.SceneObject.GetAllBelow<Balloon>().Find(balloon => balloon.Color == color);
        ReportActivity();
        Play("idle");
        _sign.Show(Asked!.Tint, Asked.Mark);
        _narrator.SayNext(Question(color));
    }

    public void Praise()
    {
        (Asked, _hasCaught) = (null, true);
        Play("cheer");
        ReportSuccess();
        _narrator.ReportSuccess();
    }

    public void Take(Balloon balloon)
    {
        balloon.TieTo(_paw);
        SceneObject.Parent!.BurstStars(balloon.Middle);
    }

    public void Decline()
    {
        Play("decline");
        _sign.LeanForward();
        ReportMiss();
        _narrator.ReportMiss();
    }

    public void Dance()
    {
        Play("dance");
        _sign.Show(Bursts.Gold, Content.Art("mark-star"));
    }

    protected override Balloon? NextTarget() => Asked;

    /// <summary>The hand taps on the answer, which stays where it is when its balloon flies off.</summary>
    protected override void Show(Balloon balloon) => _hand.Tap(((HandTarget)balloon.Transform.Parent!).Shifted((0, 120)));

    protected override void Hide() => _hand.Hide();

    private static SoundClip Question(string color) => Content.Sound($"balloon-{color}");

    private void Play(string state) => Get<Animator>()!.PlayFrom(state, 0, blend: 0.12f);

    private void AskAgain()
    {
        _sign.LeanForward();
        if (Asked != null)
            _narrator.Say(Question(Asked.Color));
    }
}
