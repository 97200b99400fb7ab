namespace Playhouse.Games.Planes;

/// <summary>A star of a figure whose stars are collected in their order.</summary>
public sealed class StarIdentify : Component, ITriggerEnter, ITriggerStay
{
    /// <summary>Its place in the figure, from 1 on.</summary>
    internal int _starIndex;

    /// <summary>Plays where the last star of the figure was.</summary>
    internal ParticleEmitter? _particles;

    /// <summary>Raised when it is collected.</summary>
    internal readonly SceneEvent _collected = new();

    /// <summary>Raised when it is touched but another one comes first.</summary>
    internal readonly SceneEvent _isNotNext = new();

    private bool IsNext => RandomEnableChildren.instance?._lastCollctedStarIndex + 1 == _starIndex;

    public void OnTriggerEnter(Collider other)
    {
        if (other.IsPlane())
            Touch();
    }

    /// <summary>It may become the next one while the plane is there.</summary>
    public void OnTriggerStay(Collider other)
    {
        if (IsNext && other.IsPlane())
            Touch();
    }

    /// <summary>Collects it if it comes next, for the plane or a finger.</summary>
    internal void Touch()
    {
        if (!IsNext)
        {
            _isNotNext.Raise();
            return;
        }
        var shapes = RandomEnableChildren.instance!;
        shapes._lastCollctedStarIndex = _starIndex;
        SceneObject.Active = false;
        _collected.Raise();
        if (_starIndex == shapes._lastStarIndex)
            FinishShape(shapes);
    }

    private void FinishShape(RandomEnableChildren shapes)
    {
        shapes.EnableNextShape();
        if (_particles == null)
            return;
        _particles.Transform.Position = Transform.Position;
        _particles.Play();
    }
}
