/*
 * Sets out four star pictures and offers two developer actions on them. Build fills _pictures
 * before it adds the actions, since Finish and Again go through that array, which is empty until
 * then.
 */
using Playhouse.Games.Garage;
using Playhouse.Games.Planes;
using Stage;

namespace Director.Trials;

/// <summary>
/// The pictures that a plane makes of stars. A tap catches a star, "run Finish" all that are left, and "run Again" begins anew, with
/// another figure.
/// </summary>
internal sealed class StarPicturesTrial : Trial
{
    private static readonly Vector2[] _places = [(-9, 4.6f), (0, 4.6f), (9, 4.6f), (0, -3.6f)];

    private SceneObject[] _pictures = [];

    protected internal override string Pack => "planes";

    protected internal override IReadOnlyList<string> Packs => ["planes", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders => [StarPictures.Friend.Folder, "shared/particles"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = Color.Parse("#3a3488"), Size = 9 });
        root.Add(new SoundsPlayer());
        _pictures = [StarTricks.Teapot(), StarTricks.Snail(), StarTricks.Fish(), StarFigures.Make()];
        foreach (var (i, picture) in _pictures.Index())
            root.Add(picture, at: _places[i]);
        DeveloperOverlay.AddAction("Finish", Finish);
        DeveloperOverlay.AddAction("Again", Again);
    }

    private void Finish()
    {
        // MissingStar is asked anew after each star, so the loop ends only once the touched stars
        // no longer count as missing; a picture without an IStarPicture is passed over.
        foreach (var picture in _pictures)
            while (picture.GetBelow<IStarPicture>()?.MissingStar is { } star)
            {
                star.Get<StarController>()?.InteractionAnimation();
                star.Get<StarIdentify>()?.Touch();
            }
    }

    private void Again()
    {
        foreach (var picture in _pictures)
        {
            // Switching off and on again makes the components run their disable and enable steps,
            // which the new beginning rests on.
            picture.Active = false;
            picture.Active = true;
        }
    }
}
