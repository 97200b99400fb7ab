using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

// The building of the race, spread over many frames.
public sealed partial class TracksGenerator
{
    private IEnumerator<Wait> Build(Action? onComplete)
    {
        var road = new SceneObject[onSceneTrackPiecesCount];
        var laid = StartCoroutine(LayRoad(road));
        yield return StartCoroutine(LoadPlace());
        if (_finishTrackPiece == null || _backgroundPiece == null)
        {
            Log.Error("The race has no finish or no background: back to the map, to choose a place anew");
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsCars.GetScenePathByName(ConstantsCars.MapScene));
            yield break;
        }
        var look = _backgroundPiece.Get<BackgroundPiece>()!;
        SkyView.SetColors(backgroundSky.OwnMaterial, look.topColor, look.botColor);

        var background = new SceneObject[look.onSceneCount];
        yield return StartCoroutine(LayBackground(background, look));
        yield return laid;
        _finishTrackPiece.Active = false;
        Lay(_finishTrackPiece, (firstTrackBeginPoint.Position.X + road.Length * deltaTrackDistance, 0));
        // Otherwise the garbage of the building would be collected during the race.
        GarbageCollector.Run();

        var start = firstTrackBeginPoint.Position.X;
        _road = new PieceRow([startTrackPiece, .. road], start - deltaTrackDistance, deltaTrackDistance);
        _background = new PieceRow(background, firstBackgroundBeginPoint.Position.X, look.length);
        _lastPieceX = start + (road.Length - 1) * deltaTrackDistance;
        _carTransform = CarWheel.instance?.Transform;
        _beginPosCar = _carTransform?.Position.X ?? 0;
        LoadingScreen.instance?.Hide();
        onComplete?.Invoke();
    }

    private IEnumerator<Wait> LoadPlace()
    {
        // What arrives below it stays asleep.
        var store = SceneObject.Add(new SceneObject("Store") { Active = false });
        var place = UserPreferences.Instance;
        var finish = _finishTrackPiece == null ? Request(place.currentGameLocation) : null;
        var background = _backgroundPiece == null ? Request(place.currentGameLocationBackground) : null;
        if (finish != null)
        {
            yield return finish;
            _finishTrackPiece = finish.Result;
        }
        if (background != null)
        {
            yield return background;
            _backgroundPiece = background.Result;
        }

        TemplateInstance? Request(Template? template) => template == null ? null : Templates.Request(template, store);
    }

    private IEnumerator<Wait> LayRoad(SceneObject[] road)
    {
        trackPiceses.Shuffle();
        var x = firstTrackBeginPoint.Position.X;
        var unfinished = road.Length;
        for (var i = 0; i < road.Length; i++)
        {
            yield return Wait.NextFrame;
            var (piece, isFirst) = (trackPiceses[i].Make((x, 0), parent: SceneObject), i == 0);
            piece.Get<TrackPiece>()!.Initialize(() =>
            {
                piece.Active = isFirst;
                unfinished--;
            });
            road[i] = piece;
            x += deltaTrackDistance;
        }
        yield return Wait.Until(() => unfinished == 0);
    }

    private IEnumerator<Wait> LayBackground(SceneObject[] row, BackgroundPiece look)
    {
        var x = firstBackgroundBeginPoint.Position.X;
        for (var i = 0; i < row.Length; i++)
        {
            var piece = row[i] = i == 0 ? look.SceneObject : look.SceneObject.Copy();
            yield return Wait.NextFrame;
            piece.Active = i == 0;
            Lay(piece, (x, look.positionY, piece.Transform.LocalPosition.Z));
            x += look.length;
        }
    }

    private void Lay(SceneObject piece, Vector3 at)
    {
        piece.SetParent(SceneObject, Keep.Local);
        piece.Transform.LocalPosition = at;
    }
}
