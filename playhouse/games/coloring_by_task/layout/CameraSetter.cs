using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Hands the scene's camera to those that need it.</summary>
internal sealed class CameraSetter : Component
{
    internal IValueSetter<Camera>[] _cameraSetter = [];

    private Camera? _camera;

    public Camera CurrentCamera => _camera = _camera.Alive() ?? Camera.Main!;

    public void Set()
    {
        foreach (var receiver in _cameraSetter)
            receiver.SetValue(CurrentCamera);
    }
}
