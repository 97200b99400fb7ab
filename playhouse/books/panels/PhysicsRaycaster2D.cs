namespace Playhouse.Books;

/// <summary>
/// Finds what a finger touches in one scene of a book, through its camera. Nothing, while pages turn and while another scene is shown.
/// </summary>
[HookOrder(-1)]
public sealed class PhysicsRaycaster2D : Component, IPicker
{
    /// <summary>Units behind a flat camera from which rays begin, as it also shows what lies there.</summary>
    private const float Behind = 1000;

    private static readonly PerRun<bool> _touchesEnabled = new(static () => true);

    /// <summary>Null while that of a book on a table has none to serve.</summary>
    internal Scene? scene;

    private readonly MeshHit[] _hits = new MeshHit[8];

    /// <summary>Switched off, no book feels fingers.</summary>
    public static bool touchesEnabled
    {
        get => _touchesEnabled.Value;
        set => _touchesEnabled.Value = value;
    }

    private Camera Camera => Get<Camera>()!;

    private bool IsOpen
    {
        get
        {
            if (!touchesEnabled || scene?.player is not { } player)
                return false;
            // A shut cover hides its page.
            if (scene == player.CurrentScene && player.flipBook?.IsShut == true)
                return false;
            return player.project != null && !player.loading && !player.assetsManager.Loading
                && Camera.IsRunning && (player.CurrentPopup is { } popup
                    ? scene == popup || scene == player.project.hudPopupScene
                    : scene == player.project.hudScene || scene == player.CurrentScene);
        }
    }

    protected override void OnEnable() => Pointers.Pickers.Add(this);

    /// <summary>Before the actions of all scenes, which ask whether the HUD was touched.</summary>
    protected override void OnFrame()
    {
        if (!Touches.IsDown)
            scene?.sceneCamera?.isTouchDown = false;
        if (scene?.type is not (Scene.Type.HUD or Scene.Type.HUDPopup) || !Touches.WentDown || !IsOpen)
            return;
        if (Find(Touches.Position) > 0)
        {
            scene.sceneCamera?.isTouchDown = true;
            if (scene.type == Scene.Type.HUD && scene.player.CurrentScene is { } page)
                UITextComponent.CollapseAll(page);
        }
        else if (scene.type == Scene.Type.HUD)
            scene.HideHUDPanels();
    }

    protected override void OnDisable() => Pointers.Pickers.Remove(this);

    public void Pick(Vector2 screen, List<PointerHit> hits)
    {
        if (!IsOpen)
            return;
        foreach (var hit in _hits.AsSpan(0, Find(screen)))
        {
            var thing = hit.Collider.SceneObject;
            hits.Add(new PointerHit(thing, Camera, hit.Point, Blocks: true)
            {
                Collider = hit.Collider,
                Order = thing.Get<IPhysicsRaycastable>()!.GetSortingOrder(),
                Distance = hit.Distance,
            });
        }
    }

    /// <summary>
    /// Fills the beginning of <see cref="_hits"/> with what the finger touches in this scene, and gives their number. Colliders without a
    /// pointer handler are left out.
    /// </summary>
    private int Find(Vector2 screen)
    {
        var ray = Camera.RayThrough(screen);
        if (!Camera.IsPerspective)
            ray = ray with { Origin = ray.At(-Behind) };
        var own = 0;
        foreach (var hit in _hits.AsSpan(0, ColliderQuery.RaycastMeshes(ray, _hits, layers: Camera.Layers)))
            if (hit.Collider.SceneObject.Get<IPhysicsRaycastable>() is { } thing && thing.GetScene() == scene && thing.IsOpenAt(hit.Point)
                && Pointers.FindHandler<IPointerHandler>(hit.Collider.SceneObject) != null)
                _hits[own++] = hit;
        return own;
    }
}
