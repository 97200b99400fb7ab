namespace Playhouse.Gameplay;

/// <summary>Makes a row endless: an object that passes one end joins the other. Hide the objects before they get there.</summary>
public class ScrollInfiniteModifier : BaseScrollModifier
{
    // A row at rest has objects on its borders, give or take a rounding. They stay.
    private const float Leeway = 0.01f;

    private float _minBorder;
    private float _maxBorder;
    private float[] _places = [];

    /// <summary>The length of the whole row, once around.</summary>
    protected float Length => _childObjects.Length * _distanceBetweenObjects;

    protected override void OnInitChilds()
    {
        OnSetProperties();
        ReplaceObject();
    }

    protected override void OnUpdateContentPosition() => ReplaceObject();

    /// <summary>The borders are the ends of the row as it stands with half of its objects on each side.</summary>
    protected virtual void OnSetProperties()
    {
        _maxBorder = _childObjects.Length / 2 * _distanceBetweenObjects + Leeway;
        _minBorder = -_maxBorder;
        _places = new float[_childObjects.Length];
    }

    protected virtual void ReplaceObject()
    {
        for (var id = 0; id < _childObjects.Length; id++)
        {
            var place = PlaceOf(_childObjects[id], _places[id]);
            var wrapped = place - Laps(place, _places[id]) * Length;
            Put(_childObjects[id], wrapped);
            _places[id] = PlaceOf(_childObjects[id], wrapped);
        }
    }

    /// <param name="before">Where it was at the last step.</param>
    protected virtual float PlaceOf(Transform scrollObject, float before) => Along(scrollObject.Position);

    protected virtual void Put(Transform scrollObject, float place)
    {
        var position = _scrollDirection.WithCurrentVector(scrollObject.Position, _scrollType, place).WithZ(0);
        // Roundings would add up if it were set at every step.
        if (position != scrollObject.Position)
            scrollObject.Position = position;
    }

    /// <summary>Only on its way out has it passed a border: one that just joined waits beyond the other border to come in.</summary>
    private float Laps(float place, float before)
    {
        if (place > _maxBorder && place > before)
            return MathF.Ceiling((place - _maxBorder) / Length);
        if (place < _minBorder && place < before)
            return MathF.Floor((place - _minBorder) / Length);
        return 0;
    }
}
