namespace Playhouse.Games.Planes;

/// <summary>What a drone has in its claws for the pilot: a sweet of another color each time.</summary>
internal static class DroneSweet
{
    private static readonly Color[] _colors =
        [Color.Parse("#f2645a"), Color.Parse("#ffd34e"), Color.Parse("#6fd3b5"), Color.Parse("#5aa9ec"), Color.Parse("#a98be0")];

    /// <param name="drone">Has a part "sweet".</param>
    /// <param name="greeting">A trigger of its animator.</param>
    /// <returns>Shows the sweet to the pilot.</returns>
    public static Action AddTo(SceneObject drone, string greeting)
    {
        var sweet = PilotPresents.MakeEmpty();
        var candy = sweet.Add(PilotPresents.Contents);
        var picture = candy.Add(Content.Figure("drone-sweet"));
        var crumbs = candy.Add(new SetHeroEatParticle());
        var paint = picture.Get<Figure>()!.Part("paint");
        var color = sweet.Add(new PresentRandomColor
        {
            _candyColor = paint,
            _colors = _colors,
            _candyDrone = drone.Get<Animator>(),
            _candyDroneTapParameter = greeting,
        });
        var content = sweet.Get<PresentContent>()!;
        sweet.Get<PresentEdibility>()!.IsEdible = true;
        content._returned.Add(() => candy.Active = false);
        candy.Active = false;
        drone.Get<Figure>()!.Part("sweet").Add(sweet);
        return Offer;

        void Offer()
        {
            candy.Active = true;
            color.SetPresentColor();
            crumbs.color = new Gradient((0, paint.Get<SpriteRenderer>()!.Color), (1, Color.White));
            content.Appear();
        }
    }
}
