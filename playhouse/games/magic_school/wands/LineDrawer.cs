namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Paints a line on the picture that its object shows, along a path and never beside it. Its object has a <see cref="MeshRenderer"/> and a
/// <see cref="MeshCollider"/>. What was painted can be kept; <see cref="Clear"/> takes the rest away.
/// </summary>
public sealed partial class LineDrawer : Component
{
    private const int LineDrawSegmentsCount = 5;
    private const string ShaderName = "Custom/LineShader";

    /// <summary>In pixels of the picture: a shorter step needs no line.</summary>
    private const float MinBrushOffset = 5;

    /// <summary>Two times on a path whose distance is as near to 1 lie on both sides of its seam.</summary>
    private const float SeamWidth = 0.1f;

    /// <summary>A painted line over a dotted guide; without "_DotsTex" there is no guide.</summary>
    private static readonly Shader _shader = new(ShaderName, """
        vec4 shade()
        {
            vec4 line = picture() * _LineAlphaFactor;
            vec4 dots = _DotsTexIsSet ? _DotsTexAt(uv) * premultiplied(_DotsTintColor) * _DotsAlphaFactor : vec4(0.0);
            return (line + dots * (1.0 - line.a)) * tint;
        }
        """,
        ShaderProperty.MainTexture,
        new("_DotsTex", ShaderPropertyKind.Texture),
        new("_LineAlphaFactor", 1) { IsGlobal = true },
        new("_DotsAlphaFactor", 1) { IsGlobal = true },
        new("_DotsTintColor", Color.White) { IsGlobal = true });

    private static readonly NameId _shaderTextureName = "_MainTex";
    private static readonly NameId _guideTextureName = "_DotsTex";

    private Bitmap? _paintTexture;
    private Material? _material;
    private Vector2 _uvPos;
    private Vector2 _lastUvPos;
    private Vector2 _screenPos;
    private Vector2 _lastScreenPos;
    private bool _hitOutside;

    protected override void OnLateFrame() => UpdateTexture();

    protected override void OnDestroy() => DestroyTexture();

    /// <summary>Shows a picture as it is and paints on it from now on. 100 of its pixels are a unit.</summary>
    public void CreateDrawingArea(Bitmap texture, Bitmap brushTexture, Color32 brushColor)
    {
        DestroyTexture();
        _paintTexture = texture;
        _material = new Material(_shader);
        _material.SetTexture(_shaderTextureName, texture);
        var renderer = Get<MeshRenderer>()!;
        renderer.Material = _material;
        renderer.Mesh = Get<MeshCollider>()!.Mesh =
            Mesh.Rectangle("Mesh Filter", new Vector2(texture.Width, texture.Height) / Screen.PixelsPerUnit);
        ReadPaintTex(texture);
        ReadBrushTex(brushTexture);
        ApplyColorToBrush(brushColor);
    }

    /// <summary>Shows what is to be traced, below the line. It is the caller's own.</summary>
    public void ShowGuide(Texture guide) => _material!.SetTexture(_guideTextureName, guide);

    public void StartDrag(Vector2 screenPosition)
    {
        if (!FindPixel(screenPosition, out var pixel))
            return;
        _screenPos = _lastScreenPos = screenPosition;
        _uvPos = _lastUvPos = pixel;
        DrawBrush((int)pixel.X, (int)pixel.Y);
    }

    /// <summary>Goes on to a point of the screen, along the path.</summary>
    public void ProcessDrag(Vector2 screenPosition, CurvedPath path)
    {
        var wasOutside = _hitOutside;
        if (!FindPixel(screenPosition, out var pixel))
            return;
        (_lastUvPos, _lastScreenPos) = wasOutside ? (pixel, screenPosition) : (_uvPos, _screenPos);
        (_uvPos, _screenPos) = (pixel, screenPosition);
        DrawBrush((int)pixel.X, (int)pixel.Y);
        if (Vector2.Distance(_uvPos, _lastUvPos) > MinBrushOffset)
            DrawAlong(path);
        (_lastUvPos, _lastScreenPos) = (_uvPos, _screenPos);
    }

    /// <summary>Between two times of a closed path, the short way if its seam lies between them.</summary>
    public static float Lerp(float start, float end, float t, float epsilon)
    {
        if (MathF.Abs(MathF.Abs(start - end) - 1) > epsilon)
            return Calc.Lerp(start, end, t);
        if (start > end)
        {
            var up = start + Calc.Lerp(0, 1 - start + end, t);
            return up >= 1 ? up - 1 : up;
        }
        var down = start - Calc.Lerp(0, 1 - end + start, t);
        return down <= 0 ? down + 1 : down;
    }

    /// <summary>The picture, and what shows it, go for good.</summary>
    public void DestroyTexture()
    {
        _paintTexture?.Dispose();
        _paintTexture = null;
        _material = null;
        ForgetPixels();
        if (Get<MeshRenderer>() is { } renderer)
            (renderer.Mesh, renderer.Material) = (null, null);
        if (Get<MeshCollider>() is { } collider)
            collider.Mesh = null;
    }

    /// <summary>False where the picture isn't the first thing under the point. The next point on it then begins anew.</summary>
    private bool FindPixel(Vector2 screenPosition, out Vector2 pixel)
    {
        pixel = default;
        if (_paintTexture == null || Camera.Main is not { } camera)
            return false;
        MeshHit hit = default;
        var count = ColliderQuery.RaycastMeshes(camera.RayThrough(screenPosition), new Span<MeshHit>(ref hit));
        _hitOutside = count == 0 || hit.Collider.SceneObject != SceneObject;
        pixel = Vector2.Scale(hit.Uv, (_paintTexture.Width, _paintTexture.Height));
        return !_hitOutside;
    }

    private void DrawAlong(CurvedPath path)
    {
        var camera = Camera.Main!;
        var z = path.Transform.Position.Z;
        var start = path.ShareNear(camera.ToWorld(_lastScreenPos, z));
        var end = path.ShareNear(camera.ToWorld(_screenPos, z));
        Vector2? from = null;
        for (var i = 0; i <= LineDrawSegmentsCount; i++)
        {
            var place = path.At(Lerp(start, end, i / (float)LineDrawSegmentsCount, SeamWidth));
            if (!FindPixel(camera.ToScreen(place), out var to))
                continue;
            if (from is { } last)
                DrawLine(last, to);
            from = to;
        }
        _hitOutside = false;
    }
}
