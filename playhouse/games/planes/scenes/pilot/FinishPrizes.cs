using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Stars about the pilot, and the place and the album of a free sticker. He takes them along, unseen until he has landed.</summary>
internal static class FinishPrizes
{
    private const float StarSize = 0.62f;
    private const float GlowSize = 0.55f;
    private const float AlbumSize = 0.55f;

    // Before him and all that is about him.
    private const int Order = 20;

    private static readonly Vector3 _stickerPlace = (0, 3.5f, 0);
    private static readonly Vector3 _albumPlace = (3.1f, 0.7f, 0);

    /// <summary>From his hips, in an arc from the left to the right, each with a higher note.</summary>
    private static readonly (Vector2 Place, float Size, int Semitones)[] _stars =
        [((-1.9f, 0.6f), 0.8f, 0), ((-1.55f, 2.1f), 1, 4), ((0, 3.2f), 1.25f, 7), ((1.55f, 2.1f), 1, 12), ((1.9f, 0.6f), 0.8f, 16)];

    /// <returns>Where the sticker appears.</returns>
    public static SceneObject AddTo(SceneObject pilot)
    {
        foreach (var (i, (place, size, semitones)) in _stars.Index())
            AddStar(pilot.Add($"Finish star {i + 1}", at: place), size * StarSize, semitones);
        return AddSticker(pilot);
    }

    private static void AddStar(SceneObject place, float size, int semitones)
    {
        place.Transform.Scale = (size, size, 1);
        var picture = place.Add(Content.Figure("planes/finish-star"));
        picture.Add(new SortingGroup { Order = Order });
        place.Add(new FinishStars
        {
            star = picture,
            _sound = Content.Sound("planes/finish-stars"),
            _pitch = Semitones.ToPitch(semitones),
        });
    }

    private static SceneObject AddSticker(SceneObject pilot)
    {
        var point = pilot.Add("Sticker", at: _stickerPlace, new SortingGroup { Order = Order });
        point.Layer = Layers.Planes;
        return point;
    }
}
