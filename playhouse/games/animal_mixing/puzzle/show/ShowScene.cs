using Playhouse.Gameplay;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// Leads from the finished figure to the celebration: by the menu, the apply button, the star and the next button.
/// Its collider is on while the menu is open.
/// </summary>
internal sealed class ShowScene : SoleComponent<ShowScene>
{
    /// <summary>The apply button.</summary>
    internal LayoutRect buttonAnimatePuzzle = null!;
    internal LayoutRect nextButton = null!;
    internal SceneObject yellowStar = null!;

    /// <summary>The content of the attachments' menu.</summary>
    internal Transform viewport = null!;

    private const float ApplyShownX = -510;
    private const float NextShownY = -55;
    private const float NextHiddenY = 350;

    // Seconds after apply.
    private const float StarTime = 4;
    private const float NextDelay = 6;

    public event Action? ShowCase;

    public PuzzlePhase CurrentPhase { get; private set; }

    protected override void OnWake() => Publish();

    public void ShowAttachmentMenu()
    {
        CurrentPhase = PuzzlePhase.Dressing;
        SwitchMenu(isOpen: true);
        ToggleApplyButton(true);
    }

    public void HideAttachmentMenu() => SwitchMenu(isOpen: false);

    public void ToggleApplyButton(bool isShown)
    {
        Tweens.Kill(buttonAnimatePuzzle);
        buttonAnimatePuzzle.SceneObject.Active = isShown;
        if (isShown)
            buttonAnimatePuzzle.MoveAnchoredXTo(ApplyShownX, 0.3f);
        else
            buttonAnimatePuzzle.AnchoredPosition = (0, buttonAnimatePuzzle.AnchoredPosition.Y);
    }

    public void ToggleNextButton(bool isShown)
    {
        Tweens.Kill(nextButton);
        if (!isShown)
        {
            nextButton.MoveAnchoredYTo(NextHiddenY, 0.5f).OnDone(() => nextButton.SceneObject.Active = false);
            return;
        }
        nextButton.SceneObject.Active = true;
        nextButton.MoveAnchoredYTo(NextShownY, 0.3f);
    }

    /// <summary>Rewards, once a round. The show itself is begun by a clip, through <see cref="SwitchToShow"/>.</summary>
    public void ToShow()
    {
        if (CurrentPhase >= PuzzlePhase.Show)
            return;
        CurrentPhase = PuzzlePhase.Show;
        PuzzleSoundController.instance!.PlayApplySound();
        yellowStar.Active = true;
        Delay(() => yellowStar.Active = false, StarTime);
        UserPreferences.Instance.SetTutorialPass(GlobalSceneManager.Instance.CurrentSceneName, true);
        Delay(() => ToggleNextButton(true), NextDelay);
    }

    public void OnShowCase() => ShowCase?.Invoke();

    public void SwitchNextScene()
    {
        // The button can still be hit on its way out.
        if (CurrentPhase == PuzzlePhase.Over)
            return;
        CurrentPhase = PuzzlePhase.Over;
        PuzzleSoundController.instance!.PlayNextSound();
        FinalParticlesController.instance?.EnableRaccon();
        ToggleNextButton(false);
    }

    public void ResetShowScene()
    {
        CurrentPhase = PuzzlePhase.Puzzle;
        CancelDelays();
        ToggleApplyButton(false);
        ToggleNextButton(false);
        yellowStar.Active = false;
        HideAttachmentMenu();
    }

    private void SwitchMenu(bool isOpen)
    {
        Get<Collider>()!.Enabled = isOpen;
        AttachmentViewport.instance!.SwitchAttachmentMenu(isOpen);
    }
}
