namespace Playhouse.Games.Boats;

/// <summary>Brings something to its own place, once and after a while.</summary>
public sealed class EnableObjectsWithtime : Component
{
    internal SceneObject _objectToEnable = null!;
    internal float _secondsToWait;

    private bool _played;

    public void EnableObject()
    {
        if (_played)
            return;
        _played = true;
        Delay(() =>
        {
            _objectToEnable.Active = true;
            _objectToEnable.Transform.Position = Transform.Position;
        }, _secondsToWait);
    }
}
