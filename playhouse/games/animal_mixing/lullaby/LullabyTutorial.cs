using Playhouse.Gameplay;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Lets bed and lamp glow until they are done, and points at a sheep for a child who has never tapped one.</summary>
internal sealed class LullabyTutorial : SoleComponent<LullabyTutorial>
{
    internal LullabyController _lullabyController = null!;
    internal HintHand finger = null!;

    /// <summary>The part of a sheep that the hand points at.</summary>
    internal Transform sheep = null!;
    internal Animator lightHint = null!;
    internal Animator bedHint = null!;

    private const string Show = "Show";
    private const string Hide = "Hide";
    private const float GlowDelay = 2;
    private const float SheepHintDelay = 10;
    private const float FadeTime = 0.5f;

    private Tween? _fingerMove;
    private SheepController _sheep = null!;
    private bool _pointsAtSheep;

    public bool isPassSheep { get; set; }

    protected override void OnWake()
    {
        Publish();
        _sheep = sheep.SceneObject.GetAbove<SheepController>()!;
    }

    // The hand leaves with the sheep, whose next pass begins at the other side of the picture.
    protected override void OnFrame()
    {
        var isShown = _pointsAtSheep && _sheep.IsInSight;
        if (isShown == finger.IsGesturing)
            return;
        if (isShown)
            finger.BeginGesture(sheep).Tap().FadeIn(FadeTime);
        else
            finger.Hide(FadeTime);
    }

    public void ShowGlowHint() => After(Chance.Range(2f, 3f), () =>
    {
        if (!_lullabyController.IsCovered)
            Glow(bedHint);
        if (!_lullabyController.IsLightOff)
            Glow(lightHint);
    });

    public void HideGlowHint()
    {
        bedHint.Set(Hide);
        lightHint.Set(Hide);
    }

    /// <summary>Hints after a while at what is left to do.</summary>
    public void ShowFinger()
    {
        if (GameWithLoadableAssetInitializer.Instance.IsPassTutorial)
            return;
        if (!_lullabyController.IsLightOff)
            _fingerMove = After(GlowDelay, () => Glow(lightHint));
        else if (!_lullabyController.IsCovered)
            _fingerMove = After(GlowDelay, () => Glow(bedHint));
        else if (!isPassSheep)
            _fingerMove = After(SheepHintDelay, () => _pointsAtSheep = true);
    }

    public void NextHintFinger()
    {
        HideFinger();
        ShowFinger();
    }

    /// <summary>Hides the hand, and cancels a hint that is still to come.</summary>
    public void HideFinger()
    {
        _fingerMove?.Kill();
        _pointsAtSheep = false;
        finger.Hide();
    }

    public void TutorialPass()
    {
        HideFinger();
        GameWithLoadableAssetInitializer.Instance.IsPassTutorial = true;
        UserPreferences.Instance.SetTutorialPass(GlobalSceneManager.Instance.CurrentSceneName, true);
    }

    private Tween After(float seconds, Action hint) => Tweens.Call(seconds, hint).InRealTime().BoundTo(this);

    private static void Glow(Animator hint)
    {
        hint.SceneObject.Active = true;
        hint.Reset();
        hint.Set(Show);
    }
}
