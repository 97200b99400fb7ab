using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Shows a number as a row of pictures, which are those on and below its object.</summary>
public sealed class PointProgressBar : StateComponent
{
    /// <summary>A picture was switched on or off.</summary>
    internal readonly SceneEvent<Image> _switched = new();

    private Image[] _images = [];
    private int _value;

    public int Value
    {
        get => _value;
        set => Change(ref _value, value);
    }

    protected override void OnExpose()
    {
        base.OnExpose();
        _images = [.. SceneObject.GetAllBelow<Image>(Search.All)];
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        _images = [];
    }

    protected override void OnUpdateState()
    {
        for (var i = 0; i < _images.Length; i++)
        {
            if (_images[i].Enabled == i < _value)
                continue;
            _images[i].Enabled = i < _value;
            _switched.Raise(_images[i]);
        }
    }
}
