using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Answer;

/// <summary>Answers rise into it, each to a free place, and their balloons leave it together.</summary>
internal sealed class OpenSky : Component
{
    internal Vector2 _size;

    private const float BelowPicture = -8;

    private readonly OccupiedPlacesChecker _taken = new();
    private readonly PlacedObjectsToFreePosition _places = new() { _positionCount = 500 };

    protected internal override void OnWake()
    {
        SceneObject.Add(new ConfigurePositionInBounds { _size = _size });
        SceneObject.Add(_taken);
        SceneObject.Add(_places);
    }

    public void Receive(Transform answer)
    {
        _places.OnPlacedObject(answer.SceneObject);
        var place = answer.Position;
        answer.Position = (place.X, BelowPicture);
        answer.MoveTo(place, Chance.Range(1.2f, 1.7f));
    }

    public void Clear()
    {
        _taken.Initialize();
        foreach (var balloon in SceneObject.GetAllBelow<Balloon>())
            balloon.FlyAway();
    }
}
