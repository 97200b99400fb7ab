using Playhouse.Gameplay;

namespace Playhouse.Books;

// How a scene opens over a page: its camera comes up from below, and the page grows dim.
public sealed partial class CameraComponent
{
    private const float PopupSeconds = 0.5f;

    /// <summary>From where the camera rests to where nothing of its scene is seen.</summary>
    private const float HiddenY = -40;

    private const float HudHiddenY = -36.3f;

    /// <summary>The window in its scene, by the height of the view, and its width for each unit of height.</summary>
    private const float WindowShare = DEFAULT_ZOOM / POPUP_ZOOM;

    private const float WindowAspect = 4 / 3f;

    /// <summary>How much faster than the buttons around it a scene moves.</summary>
    private const float HudDelay = 1.107f;

    private static readonly NameId _popupClipRect = "_PopupClipRect";

    /// <summary>Where it rested when its scene began to move: the window stays there.</summary>
    internal Vector3 initialCameraPosition;

    internal bool positionUpdateRequired;

    private Scene.Type SceneType => node!.scene.type;

    private bool IsFullscreen => node!.scene.fullscreen;

    private float SlideSeconds => IsFullscreen ? 0 : PopupSeconds;

    private Transform View => renderCamera!.Transform;

    /// <param name="onComplete">Not called for the buttons around a popup, which come with it.</param>
    public void OpenPopup(Action? onComplete)
    {
        if (renderCamera == null)
        {
            onComplete?.Invoke();
            return;
        }
        var canvas = node!.player.popupCanvas;
        canvas.Open(this);
        View.LocalPosition = Vector3.Zero;
        initialCameraPosition = View.Position;
        SetHeight(SceneType == Scene.Type.HUDPopup ? HudHiddenY : HiddenY);
        canvas.fade.Alpha = 0;
        FadePage(to: 1);
        if (SceneType != Scene.Type.HUDPopup)
            Slide(to: 0, TweenUI.EaseType.easeOutCirc, () => onComplete?.Invoke());
    }

    /// <inheritdoc cref="OpenPopup"/>
    public void HidePopup(Action? onComplete)
    {
        if (renderCamera == null)
        {
            onComplete?.Invoke();
            return;
        }
        initialCameraPosition = View.Position;
        positionUpdateRequired = true;
        FadePage(to: 0);
        if (SceneType == Scene.Type.HUDPopup)
            return;
        Slide(HiddenY, TweenUI.EaseType.easeInCirc, () =>
        {
            node!.player.popupCanvas.Close();
            onComplete?.Invoke();
        });
    }

    protected override void OnLateFrame()
    {
        if (!positionUpdateRequired || renderCamera == null || SceneType == Scene.Type.HUDPopup)
            return;
        positionUpdateRequired = false;
        MoveWindow();
        if (!IsFullscreen && node!.project.hudPopupScene?.sceneCamera?.renderCamera is { } around)
            around.Transform.LocalPosition = View.LocalPosition / HudDelay;
    }

    /// <summary>Its texts go, so that no half lines stick out around the window, and its tooltip, which would lie over the game.</summary>
    private void FadePage(float to)
    {
        var fade = node!.player.popupCanvas.fade;
        var texts = node.player.CurrentScene?.ChildrenEnumerator.OfType<Node>().Where(text => text.karaokeComponent != null).ToArray()
            ?? [];
        TweenUI.Stop(fade);
        TweenUI.Value(SlideSeconds).From(fade.Alpha).To(to).OnUpdate(alpha =>
        {
            fade.Alpha = alpha;
            node.player.hud.hintGroup.Alpha = 1 - alpha;
            foreach (var text in texts)
                text.UpdateVisibility(1 - alpha);
        }).Start(fade);
    }

    private void Slide(float to, TweenUI.EaseType ease, Action onComplete) =>
        TweenUI.Value(SlideSeconds).From(View.LocalPosition.Y).To(to).OnUpdate(SetHeight).Ease(ease).OnComplete(onComplete).Start(this);

    private void SetHeight(float y)
    {
        View.LocalPosition = View.LocalPosition.WithY(y);
        positionUpdateRequired = true;
    }

    /// <summary>Nothing of the scene shows outside of its window, which moves with it.</summary>
    private void MoveWindow()
    {
        var middle = renderCamera!.ToViewport(initialCameraPosition) * 2 - Vector3.One;
        var height = IsFullscreen ? 1 : WindowShare;
        // The whole screen stays open to both sides, for views that move.
        var width = WindowAspect / renderCamera.Aspect * (IsFullscreen ? 4 : height);
        Shaders.Global.SetVector(_popupClipRect, new Vector4(middle.X - width, middle.Y - height, middle.X + width, middle.Y + height));
    }
}
