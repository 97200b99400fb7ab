namespace Playhouse.Core;

/// <summary>
/// Hands what the camera on its object sees to all materials with the <see cref="Water"/> shader. The camera looks where the main one
/// does, and must not see the water itself.
/// </summary>
public sealed class WorldSpaceReflection : Component
{
    /// <summary>
    /// Water that shows what "_GlobalReflectionTexture" holds of the screen, turned over at the water's upper edge. Its ripples
    /// run once round while "_Phase" goes from 0 to 1.
    /// </summary>
    public static readonly Shader Water = new("WaterReflection", """
        vec4 shade()
        {
            float depth = (1.0 - share.y) * dFdy(screen().y) / dFdy(share.y);
            float phase = _Phase * radians(360.0);
            float ripple = 0.5 * sin(depth * 60.0 - phase * 3.0) + sin(depth * 31.0 + screen().x * 5.0 - phase * 2.0);
            vec2 mirrored = screen() + vec2(ripple * _GlobalReflectionMagnitude * depth, 2.0 * depth);
            vec4 water = picture() * tint;
            vec4 seen = _GlobalReflectionTextureIsSet ? _GlobalReflectionTextureAt(clamp(mirrored / 2.0 + 0.5, 0.001, 0.999)) : vec4(0.0);
            seen *= _GlobalReflectionVisibility * water.a;
            return seen + water * (1.0 - seen.a);
        }
        """,
        ShaderProperty.MainTexture,
        new("_Phase", 0f),
        new("_GlobalReflectionTexture", ShaderPropertyKind.Texture) { IsGlobal = true },
        new("_GlobalReflectionVisibility", 0f) { IsGlobal = true },
        new("_GlobalReflectionMagnitude", 0f) { IsGlobal = true });

    /// <summary>How many times the picture is halved.</summary>
    internal int _downResFactor = 1;

    internal float _reflectionVisibility;
    internal float _reflectionMagnitude;
    internal string _globalReflectionTextureName = "_GlobalReflectionTexture";
    internal string _globalReflectionVisibility = "_GlobalReflectionVisibility";
    internal string _globalReflectionMagnitude = "_GlobalReflectionMagnitude";

    private Camera? _camera;

    protected override void OnStart() => SetReflection();

    protected override void OnDestroy()
    {
        if (_camera?.Target is not { } picture)
            return;
        if (Shaders.Global.GetTexture(_globalReflectionTextureName) == picture)
            Shaders.Global.SetTexture(_globalReflectionTextureName, null);
        picture.Dispose();
    }

    public void SetReflection()
    {
        MakeTarget();
        Shaders.Global.SetNumber(_globalReflectionVisibility, _reflectionVisibility);
        Shaders.Global.SetNumber(_globalReflectionMagnitude, _reflectionMagnitude);
    }

    private void MakeTarget()
    {
        _camera = Get<Camera>() ?? throw new InvalidOperationException($"{this} needs a camera on its object");
        _camera.Target?.Dispose();
        var (width, height) = ((int)_camera.Area.Width >> _downResFactor, (int)_camera.Area.Height >> _downResFactor);
        _camera.Target = new Texture(width, height) { Repeat = true };
        Shaders.Global.SetTexture(_globalReflectionTextureName, _camera.Target);
    }
}
