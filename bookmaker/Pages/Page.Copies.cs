namespace Bookmaker;

// Swarms, copies, and things that are put into others.
public abstract partial class Page
{
    /// <summary>Many small pictures of a drawing, which fly once they are poured; without a drawing soft dots.</summary>
    protected internal Thing PutSwarm(string? drawing, Spot at, Swarm swarm, float scale = 1, Thing? inside = null) =>
        Stand(
            drawing ?? "Swarm",
            new ParticlesLook(drawing is null ? null : Load(drawing, scale).Flat(), swarm, scale, WorldScale),
            at, inside);

    /// <summary>Lets a thing from <see cref="PutSwarm"/> fly, until it is stopped or some seconds are over.</summary>
    protected internal Pouring Pour(Thing swarm, float seconds = 0)
    {
        if (swarm.Look is not ParticlesLook look)
            throw Fault($"\"{swarm.Name}\" is no swarm: put it onto the page with PutSwarm");
        return new Pouring(this, ends: seconds > 0 || look.Swarm.AtOnce > 0).Set("object", Reference.ToShown(swarm)).Set("time", seconds);
    }

    /// <summary>Copies of a thing, for fingers that draw with it. There are ten at most: then the oldest goes for the next.</summary>
    protected internal Copies Copies(Thing thing) => new Copies(this).Set("object", Reference.ToPlace(thing));

    /// <summary>Each start plays a passage with copies of its things, which go when it is over: a shoal that swims by.</summary>
    protected internal CopiesOf CopiesOf(Chain passage) => new(this, passage);

    /// <summary>
    /// Puts a thing into another one, with which it moves from then on. When the page opens again it stands where it stood, so the other
    /// one must stand on the middle of the page: in a <see cref="Place"/> without a point.
    /// </summary>
    protected internal Plain PutInto(Thing thing, Thing other)
    {
        if (other.PlaceOnPage != default || other.ScaleOnPage != 1)
            throw Fault($"\"{other.Name}\" can take nothing in: let it stand in a Place without a point, and put things into that");
        if (!thing.IsPutAway)
        {
            thing.IsPutAway = true;
            AtTheStart(PutUnder(thing.Parent, thing));
        }
        return PutUnder(other, thing);
    }

    private Plain PutUnder(Thing? into, Thing thing)
    {
        var cue = new Plain(this, "SetParent", "Start", "Complete").Set("object", Reference.ToWhole(thing));
        if (into is null && Kind == PageKind.Page3D)
            return cue.Set("object2", new Reference(_ => SpaceId));
        return into is null ? cue : cue.Set("object2", Reference.ToBody(into));
    }
}
