/*
 * Puts together a bowl that stands empty until it is filled. The figure gets its order, shadow and
 * touch first, then the crockery that lets guests take it, then the soup's colors and the steam.
 * Bowl receives these parts and runs them; the figure enters the room last, at the given foot
 * point.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes bowls, which the ladle fills.</summary>
internal static class Bowls
{
    public static Bowl Add(SceneObject room, Cafe cafe, CookingVisualizationProvider serving, Vector2 foot)
    {
        var thing = Content.Figure("bowl");
        thing.Add(new SortingGroup { Order = SoupOrders.Bowl });
        thing.Add(new PopsIn());
        StandingShadow.AddTo(thing, width: 1.4f);
        thing.Add(new YieldsCorner());
        thing.Ticklish(Movements.Wobble, "put-down");
        var crockery = thing.AddCrockery(cafe, serving, CafeId.Soup, emptying: GuestMove.Slurp);

        var soup = thing.Get<Figure>()!.Part("soup").Get<SpriteRenderer>()!;
        thing.Add(new SpriteColorProxy { _sprite = soup });
        var moustache = thing.Add(new SoupColorChanger { _soupRenderer = soup });
        crockery._dish._served.Add(guest =>
        {
            moustache.CacheCollider(guest.Get<Collider>()!);
            moustache.SetCharacterSoupColor();
            moustache.ResetCollider();
        });

        var steam = SoupParticles.Steam(width: 1, rate: 1.5f);
        // Steam must wait for the soup: Bowl.Offer plays it once the bowl is full, and with no
        // head start it begins from nothing.
        steam.PlaysAtOnce = false;
        steam.HeadStart = 0;
        thing.Add("Steam", at: (0, 1), steam);
        var bowl = thing.Add(new Bowl
        {
            _crockery = crockery,
            _identifier = thing.Get<ObjectIdentifier>()!,
            _soup = soup.Transform,
            _steam = steam,
        });
        room.Add(thing, at: foot);
        return bowl;
    }
}
