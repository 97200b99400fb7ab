namespace Playhouse.Games.MagicSchool;

/// <summary>Gives the hall depth: its layers follow the camera by a share of its way.</summary>
public sealed class HallLayers : Component
{
    /// <summary>1 goes along like the sky, 0 stands like the wall, and what is nearer than the wall has less than 0.</summary>
    internal (Transform Layer, float Share)[] _layers = [];

    public void Follow()
    {
        var x = MSMainCamera.instance!.cameraTransform.Position.X;
        foreach (var (layer, share) in _layers)
            layer.LocalPosition = layer.LocalPosition with { X = x * share };
    }
}
