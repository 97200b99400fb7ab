using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Answer;

/// <summary>Answers rise into it, each to a free place, and their balloons leave it together.</summary>
internal sealed class OpenSky : Component
{
    internal Vector3[] _places = [];

    private const float BelowPicture = -8;

    private readonly ConfigurePositionByPoints _points = new();
    private readonly OccupiedPlacesChecker _taken = new();
    private readonly PlacedObjectsToFreePosition _free = new();

    protected internal override void OnWake()
    {
        _points._positionPoints = _places;
        _free._positionCount = _places.Length;
        SceneObject.Add(_points);
        SceneObject.Add(_taken);
        SceneObject.Add(_free);
        _points.ShuffleListPositions();
    }

    public void Receive(Transform answer)
    {
        _free.OnPlacedObject(answer.SceneObject);
        var place = answer.Position;
        answer.Position = (place.X, BelowPicture);
        answer.MoveTo(place, Chance.Range(1.2f, 1.7f));
    }

    public void Clear()
    {
        _taken.Initialize();
        _points.ShuffleListPositions();
        foreach (var balloon in SceneObject.GetAllBelow<Balloon>())
            balloon.FlyAway();
    }
}
