using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>The buttons that a book lays over its pages: its HUD scene, and one for each popup that was opened. Menus have none.</summary>
internal sealed class PageButtons(Player player)
{
    private const float FadeSeconds = 0.3f;

    /// <summary>It still turns away, and the buttons wait for that.</summary>
    private bool _isMenuLeaving;

    private bool IsWanted => player.CurrentScene is { type: not (Scene.Type.MainMenu or Scene.Type.HUD) } && !_isMenuLeaving;

    /// <summary>Loads the HUD scene of a book that opens.</summary>
    public void Open(Action onComplete)
    {
        if (player.project.hudScene is not { } scene)
        {
            onComplete();
            return;
        }
        scene.InitChildren();
        player.assetsManager.Load(scene, () =>
        {
            scene.PreparePlaying();
            scene.SceneObject.Active = true;
            Update();
            scene.StartPlaying();
            onComplete();
        });
    }

    /// <summary>Shows all on pages alone, with the arrows that lead somewhere.</summary>
    public void Update()
    {
        UpdatePopupButtons();
        if (player.project?.hudScene is not { } scene)
            return;
        scene.sceneCamera?.renderCamera?.Enabled = IsWanted;
        if (!IsWanted)
            return;
        foreach (var element in scene.ChildrenEnumerator)
            if (element is Node { buttonComponent: { IsRunning: true } button } node)
            {
                if (button.type == ButtonComponent.Type.Next)
                    node.Visible = !player.IsLastPage();
                else if (button.type == ButtonComponent.Type.Previous)
                    node.Visible = player.GetCurrentPageIndex() > 0;
            }
    }

    public void UpdatePopupButtons() => player.hud.popupButtons.SceneObject.Active = IsWanted && player.CurrentPopup == null;

    /// <summary>A scene begins to turn away.</summary>
    public void BeginTurn(Scene? from)
    {
        _isMenuLeaving = from?.type == Scene.Type.MainMenu;
        player.project.hudScene?.HideHUDPanels();
    }

    /// <summary>The next one is there.</summary>
    public void EndTurn()
    {
        if (!_isMenuLeaving)
            return;
        _isMenuLeaving = false;
        Update();
        if (player.project.hudScene is not { } scene)
            return;
        var buttons = scene.children.OfType<Node>().ToArray();
        // What can't be seen at all feels no finger.
        ShowButtons(0.01f);
        TweenUI.Value(FadeSeconds).From(0.01f).To(1).OnUpdate(ShowButtons).Start(scene);

        void ShowButtons(float opacity)
        {
            foreach (var button in buttons)
                button.Opacity = opacity;
        }
    }
}
