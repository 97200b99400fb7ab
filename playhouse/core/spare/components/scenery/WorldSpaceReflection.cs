namespace Playhouse.Core;

/// <summary>
/// Hands what the camera on its object sees to all waters with the "WaterReflection" material. The camera looks where the main one
/// does, and must not see the water itself.
/// </summary>
public sealed class WorldSpaceReflection : Component
{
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
