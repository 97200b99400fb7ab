using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes bowls, which the ladle fills.</summary>
internal static class Bowls
{
    public static SceneObject Make(Cafe cafe, CookingVisualizationProvider serving)
    {
        var thing = Content.Figure("bowl");
        thing.Name = "Bowl";
        thing.Add(new SortingGroup { Order = SoupOrders.Bowl });
        thing.Add(new PopsIn());
        thing.Add(new YieldsCorner());
        thing.Ticklish(Movements.Wobble, "put-down");
        var (isFull, dish) = (thing.Add(new DefaultFilter { _permissionState = false }), thing.AddDish(cafe, serving, CafeId.Soup));

        var soup = thing.Get<Figure>()!.Part("soup");
        var steam = SoupParticles.Steam(width: 1, rate: 1.5f);
        (steam.PlaysAtOnce, steam.HeadStart) = (false, 0);
        thing.Add("Steam", at: (0, 1), steam);
        thing.Add(new SpriteColorProxy { _sprite = soup.Get<SpriteRenderer>()! });
        var bowl = thing.Add(new Bowl
        {
            _dish = dish,
            _hand = thing.Carriable(isFull),
            _touch = thing.Get<Tickles>()!,
            _identifier = thing.Get<ObjectIdentifier>()!,
            _soup = soup.Transform,
            _moustache = thing.Add(new SoupColorChanger { _soupRenderer = soup.Get<SpriteRenderer>()! }),
            _attachment = thing.Add(new ItemAttachment { _targetTransform = thing.Transform, _attachDuration = 0.2f }),
            _meal = thing.Add(new EatReactionDispatcher { _mealId = thing.Get<ObjectIdentifier>()! }),
            _steam = steam,
            _isFull = isFull,
        });
        thing.Clicked(_ =>
        {
            if (bowl.IsFull)
                bowl.FlyToGuest();
            else
                CafeSignals.Send<SoupChannel.EmptyPlateClicked>();
        });
        return thing;
    }
}
