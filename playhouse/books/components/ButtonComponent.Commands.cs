/*
 * Carries out the command of a tapped button. OnPointerClick ends in Act, which chooses by the
 * type that CreateMesh read from the record and hands the work to the player, its store binding or
 * a text box. Rating and the social page go to the host: GoToHost blocks touches, and the host's
 * callback, regained focus or OnDisable lifts that through ReturnFromHost.
 */
namespace Playhouse.Books;

// What a button does when it is tapped.
public sealed partial class ButtonComponent
{
    private bool _isWithHost;

    private UITextComponent? TextBox => SceneObject.GetAbove<UITextComponent>();

    /// <summary>Whoever comes back to the game may touch it, whatever the host has answered.</summary>
    protected override void OnFocus(bool focused)
    {
        if (focused)
            ReturnFromHost();
    }

    private void Act(PointerEvent pointer)
    {
        // Types without a case, such as None or Panel, and cases whose condition fails do nothing
        // here.
        switch (type)
        {
            case Type.Exit when Player.AllowsExit(pointer): Player.playerStoreBinding.SwitchBackToStore(); break;
            case Type.Contents: OpenTarget(); break;
            case Type.Settings: SwitchSounds(); break;
            case Type.MainMenu: Player.SwitchToMainMenu(); break;
            case Type.ReadToMe or Type.ReadMyself: Read(); break;
            case Type.Previous: Player.PreviousPage(); break;
            case Type.Next: Player.NextPage(); break;
            case Type.Url when url != "": Player.playerStoreBinding.OpenURL(url); break;
            case Type.SwipeLeft: Swipe(SwipeAction.Direction.Left); break;
            case Type.SwipeRight: Swipe(SwipeAction.Direction.Right); break;
            case Type.PopupComplete: Player.HidePopup(null, complete: true); break;
            case Type.PopupClose: Player.HidePopup(); break;
            case Type.Rate: Rate(); break;
            case Type.Social:
                // Comes before the call, so that even an immediate callback finds the flag set and
                // can lift the block.
                GoToHost();
                Player.playerStoreBinding.OpenSocialPage(url, ReturnFromHost);
                break;
            case Type.UITextExpand: TextBox?.IsExpanded = true; break;
            case Type.UITextCollapse: TextBox?.IsExpanded = false; break;
            case Type.UITextSizePlus: TextBox?.IncreaseTextSize(); break;
            case Type.UITextSizeMinus: TextBox?.DecreaseTextSize(); break;
        }
    }

    private void Swipe(SwipeAction.Direction direction) =>
        Player.GetCurrentPage()?.allSceneActions.OfType<SwipeAction>().FirstOrDefault(static action => action.IsActive)?.Swipe(direction);

    private void SwitchSounds()
    {
        // Active means that a sound is off. With two tags off it goes from true to false, so isOn
        // is true; after the first Set a change event may make Active true again, which is why the
        // loop uses the stored value.
        Active = !Active;
        // The switch follows each of its sounds.
        var isOn = !Active;
        foreach (var tag in tags)
            Player.audioManager.Set(tag, isOn);
    }

    /// <summary>Where the reader's way through the book leaves out the target, the next page that there is.</summary>
    private void OpenTarget()
    {
        var (scenes, pages) = (Player.project.scenes, Player.project.pages);
        // On the last of 5 pages, (4 + 1) % 5 leads back to page 0. An id that matches no scene
        // gives null and falls back to the contents scene.
        var target = targetScene >= 0 ? Array.Find(scenes, scene => scene.id == targetScene)
            : pages.Length > 0 ? pages[(Player.GetCurrentPageIndex() + 1) % pages.Length]
            : null;
        target ??= Array.Find(scenes, scene => scene.type == Scene.Type.Contents);
        if (target == null)
            return;
        var at = Array.IndexOf(scenes, target);
        while (at < scenes.Length - 1 && scenes[at].type != Scene.Type.MainMenu && !pages.Contains(scenes[at]))
            at++;
        Player.SwitchToScene(scenes[at]);
    }

    private void Read()
    {
        Player.readMyself = type == Type.ReadMyself;
        Player.audioManager.Set("narration", !Player.readMyself);
        Player.audioManager.Set("tips", Player.readMyself);
        Player.project.UpdatePages();
        Player.SwitchToPage(Player.GetCurrentPageIndex() == 0 ? 1 : 0);
    }

    private void Rate()
    {
        // Taken before leaving, because the callback may run when another page is current.
        var page = Player.GetCurrentPageIndex();
        GoToHost();
        Player.playerStoreBinding.Rate(() =>
        {
            ReturnFromHost();
            if (Player.playerStoreBinding.IsRated && node!.scene.filter == Scene.Filter.RateBefore)
                GoOnAfterRating(page);
        });
    }

    private void GoOnAfterRating(int page)
    {
        var project = Player.project;
        // Without a RateAfter scene the next page follows, held at the last: from index 4 of 5,
        // Math.Min(5, 4) stays at 4. With no pages the index is -1, which yields null, and nothing
        // opens.
        var target = Array.Find(project.scenes, scene => scene.filter == Scene.Filter.RateAfter)
            ?? project.pages.ElementAtOrDefault(Math.Min(page + 1, project.pages.Length - 1));
        if (target != null)
            Player.SwitchWithoutTurn(target, updatePages: true);
    }

    private void GoToHost()
    {
        _isWithHost = true;
        PhysicsRaycaster2D.touchesEnabled = false;
    }

    private void ReturnFromHost()
    {
        // The block is shared by all raycasters, so a button that did not set it must not lift it
        // when it is disabled or focus returns.
        if (!_isWithHost)
            return;
        _isWithHost = false;
        PhysicsRaycaster2D.touchesEnabled = true;
    }
}
