namespace Playhouse.Games.Dressing;

/// <summary>Shows one of several things, and the next one each time.</summary>
public sealed class PullObjectsChanger : Component
{
    internal SceneObject[] _pullObjects = [];

    private int _index;

    public void SetNextObject()
    {
        _index = (_index + 1) % _pullObjects.Length;
        EnableObject(_index);
    }

    public void EnableObject(int index)
    {
        DisablePull();
        _pullObjects[index].Active = true;
    }

    public void DisablePull()
    {
        foreach (var thing in _pullObjects)
            thing.Active = false;
    }
}
