namespace Playhouse.Shell;

/// <summary>
/// Keeps the colors of day and night from changing at once: the new ones spread in a circle, and go back again if the child changes its
/// mind. Both sides of its edge move on: in each frame, the fair is drawn in its former colors too.
/// </summary>
internal sealed class NightWipe : Component
{
    private const float Seconds = 0.9f;
    private const float Softness = 0.12f;

    /// <summary>The share of its way with which the circle begins, so that it is seen around the sun at once.</summary>
    private const float FirstShare = 0.13f;

    // The mask is soft, so that it may be small.
    private const int MaskWidth = 192;
    private const int MaskHeight = 108;

    private static readonly NameId _maskValue = "_MaskValue";

    /// <summary>Sees the fair.</summary>
    internal Camera _camera = null!;

    /// <summary>Fills the picture, over all that changes.</summary>
    internal RawImage _former = null!;

    /// <summary>The middle of the circle, in pixels of the picture.</summary>
    internal Vector2 _from;

    private readonly Material _curtain = new(Shaders.Curtain);
    private readonly List<NightModeSkin> _skins = [];
    private Bitmap? _mask;
    private NightModeController.Mode _inside;
    private float _share;

    private static NightModeController.Mode Chosen => NightModeController.instance!.CurrentMode;

    protected override void OnWake()
    {
        _mask = MakeMask();
        _curtain.SetColor("_TransitionColor", Color.White);
        _curtain.SetNumber("_MaskSpread", Softness);
        _curtain.SetTexture("_MaskTex", _mask);
        _former.Material = _curtain;
        _former.SceneObject.Active = false;
    }

    protected override void OnLateFrame()
    {
        if (_former.Texture is not { } picture)
            return;
        _share += (Chosen == _inside ? 1 : -1) * Clock.UnscaledFrameTime / Seconds;
        if (_share is > 0 and < 1)
            Draw(picture);
        else
            End();
    }

    protected override void OnDestroy()
    {
        _former.Texture?.Dispose();
        _mask?.Dispose();
    }

    /// <summary>Is called after the change. A circle that is still on its way only turns round.</summary>
    public void Begin()
    {
        if (_former.Texture != null)
            return;
        _former.Texture = new Texture(Screen.Width, Screen.Height) { Name = "the fair before", IsOpaque = true };
        _former.SceneObject.Active = true;
        _skins.AddRange(Scenes.FindAll<NightModeSkin>().Where(static skin => skin.SceneObject.Layer != Layers.Nightfall));
        (_inside, _share) = (Chosen, FirstShare);
    }

    private void Draw(Texture picture)
    {
        Dress(NightModeController.GetOppositeMode(_inside));
        _camera.Layers = ~(1 << Layers.Nightfall);
        _camera.DrawInto(picture);
        _camera.Layers = ObjectLayers.Everything;
        Dress(_inside);
        _curtain.SetNumber(_maskValue, 1 - _share);
    }

    private void End()
    {
        Dress(Chosen);
        _skins.Clear();
        _former.Texture?.Dispose();
        _former.Texture = null;
        _former.SceneObject.Active = false;
    }

    private void Dress(NightModeController.Mode mode)
    {
        foreach (var skin in _skins)
            skin.ChangeSkinByMode(mode);
    }

    /// <summary>Brightest where the circle begins.</summary>
    private Bitmap MakeMask()
    {
        var mask = new Bitmap(MaskWidth, MaskHeight) { Name = "wipe" };
        var scale = (float)MaskWidth / Screen.Width;
        var from = _from * scale;
        var farthest = new Vector2(MathF.Max(from.X, MaskWidth - from.X), MathF.Max(from.Y, MaskHeight - from.Y)).Length;
        for (var y = 0; y < MaskHeight; y++)
        {
            var row = mask.Edit(0, y, MaskWidth);
            for (var x = 0; x < MaskWidth; x++)
            {
                var grey = (byte)(255 * (1 - (new Vector2(x, y) - from).Length / farthest));
                row[x] = new Color32(grey, grey, grey, 255);
            }
        }
        return mask;
    }
}
