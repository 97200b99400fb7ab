using System.Globalization;

namespace Playhouse.Books;

/// <summary>A row of buttons by which the games of a page can be played once more.</summary>
public sealed class PopupButtons : Component
{
    /// <summary>Pixels of the canvas: a button that a small finger finds.</summary>
    private const float Size = 176;

    /// <summary>The share of a drawer's way at which the buttons have faded out.</summary>
    private const float Room = 0.3f;

    internal Player player = null!;

    /// <summary>The buttons by the ids of the scenes that they open; null without a book.</summary>
    internal Dictionary<int, PopupButton>? buttons;

    /// <summary>They make room for a drawer that slides out where they are.</summary>
    protected override void OnFrame()
    {
        if (buttons == null || Get<UiGroup>() is not { } all || player.project?.hudScene?.hudPanels is not { } panels)
            return;
        var share = 0f;
        foreach (var panel in panels)
            share = MathF.Max(share, (panel as PanelMovement)?.Share ?? 0);
        all.Alpha = 1 - Calc.Clamp01(share / Room);
        all.TakesPointers = share < Room;
    }

    /// <summary>Makes a button for each scene that has one, to be seen with its picture.</summary>
    public void Initialize()
    {
        buttons = [];
        foreach (var scene in player.project.scenes)
            if (scene.type == Scene.Type.Popup && scene.data["popup-button"] != null)
                buttons[scene.id] = Add(scene);
    }

    public void Unload()
    {
        foreach (var child in Transform.Children.ToArray())
            child.SceneObject.Destroy();
        buttons = null;
    }

    public void SetTexture(int sceneId, Texture? texture)
    {
        if (Find(sceneId) is not { } button)
            return;
        button.Texture = texture;
        button.UpdateState();
        button.SceneObject.Active = texture != null;
    }

    /// <summary>Marks all games as not played yet, for another page.</summary>
    public void ResetAll()
    {
        foreach (var button in buttons?.Values ?? Enumerable.Empty<PopupButton>())
            (button.Passed, button.Disabled) = (false, true);
    }

    /// <summary>Shows only the buttons for the games of a page, since others may have the same picture.</summary>
    internal void ShowOnlyThoseOf(Scene page)
    {
        var ids = page.allSceneActions.OfType<PopupAction>().Select(static action => action.sceneId).ToHashSet();
        foreach (var (id, button) in buttons ?? [])
            button.SceneObject.Active = button.Texture != null && ids.Contains(id);
    }

    public void SetEnabled(int sceneId) => Find(sceneId)?.Disabled = false;

    public void SetPassed(int sceneId) => Find(sceneId)?.Passed = true;

    private PopupButton? Find(int sceneId) => buttons?.GetValueOrDefault(sceneId).Alive();

    private PopupButton Add(Scene scene)
    {
        var place = SceneObject.Add($"popup-{scene.id.ToString(CultureInfo.InvariantCulture)}",
            LayoutRect.At(Alignment.Center, size: (Size, Size)));
        var button = place.Add(new PopupButton { player = player, popup = scene });
        place.Active = false;
        return button;
    }
}
