using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.ColoringBook;

/// <summary>The choice of pages: shows one section's, and leads back to the row.</summary>
internal sealed class SelectionPagesController : Component
{
    internal MainMenuManager _mainMenuManager = null!;

    /// <summary>The pages of all sections, indexed by the sections' ids.</summary>
    internal SectionOfPages[] _sections = [];
    internal SceneObject _backButton = null!;

    private const float DelayTime = 0.6f;
    private const float ShowSeconds = 0.5f;
    private const float HideSeconds = 0.4f;

    private static readonly Vector3 _backButtonScale = (0.85f, 0.85f, 0);

    private Camera _camera = null!;
    private int _currentSectionId;
    private bool _canTap;
    private bool _isTapped;

    /// <summary>Once for each showing, and not while a page is being opened.</summary>
    public bool CanGoBack => _canTap && !_isTapped && !GlobalSceneManager.IsChangingScenes;

    private SectionOfPages CurrentSection => _sections[_currentSectionId];

    public void Init()
    {
        _camera = Camera.Main!;
        _isTapped = false;
    }

    public void ShowSections(int id)
    {
        (_canTap, _currentSectionId) = (false, id);
        CurrentSection.SceneObject.Active = true;
        CurrentSection.ShowChildTransforms();
        CurrentSection.PaintBgObject(CurrentSection.colorBgObjects);
        CurrentSection.ToggleBgObject(1, ShowSeconds);
        Tweens.To(_camera, static c => c.Background ?? default, static (c, v) => c.Background = v, CurrentSection.color, ShowSeconds);
        _backButton.Active = true;
        _backButton.Transform.ScaleTo(_backButtonScale, ShowSeconds).Ease(Ease.OutBounce).Delay(ShowSeconds).OnDone(() => _canTap = true);
    }

    /// <summary>Shows at once what surrounds the sheets.</summary>
    public void SkipEntrance()
    {
        Tweens.Finish(_camera);
        CurrentSection.SkipEntrance();
    }

    public void HideSections()
    {
        CurrentSection.HideChildTransforms();
        Tweens.Kill(_backButton.Transform);
        _backButton.Transform.ScaleTo(0, HideSeconds).Ease(Ease.InBack);
    }

    public void ResetBackButton()
    {
        _backButton.Active = false;
        _backButton.Transform.Scale = Vector3.Zero;
        Get<ScrollView>()?.Content?.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>Leads back to the row.</summary>
    public void OnTapBackButton()
    {
        if (!CanGoBack)
            return;
        _isTapped = true;
        HideSections();
        Tweens.Call(DelayTime, ReturnToRow).InRealTime().BoundTo(this);
        CurrentSection.ToggleBgObject(0, DelayTime);
    }

    /// <summary>The row stands as it was left, but once all sheets are painted, the next section is in its middle.</summary>
    private void ReturnToRow()
    {
        if (CurrentSection.IsPainted)
            UserPreferences.ColoringMenuScrollCurrentId = (_currentSectionId + 1) % _sections.Length;
        CurrentSection.SceneObject.Active = false;
        _mainMenuManager.SwitchToMainMenu();
    }
}
