/*
 * Turns the solver's contacts into enter, stay and exit calls. The solver asks Filter whether a
 * pair may push each other; after the step, Run hands touching pairs to the base tracker between
 * BeginStep and EndStep, and changes go out through Tell. Filter and Note share Counts, so a pair
 * that passes each other is neither pushed nor reported.
 */
using nkast.Aether.Physics2D.Collision;
using SolverContact = nkast.Aether.Physics2D.Dynamics.Contacts.Contact;
using SolverWorld = nkast.Aether.Physics2D.Dynamics.World;

namespace Stage;

/// <summary>
/// Finds, after each physics step, which solid colliders came to touch, still do or no longer do, and tells the components beside them.
/// </summary>
internal sealed class ContactPass(Host host) : ContactTracker(host)
{
    public void Run(SolverWorld solver)
    {
        BeginStep();
        var head = solver.ContactManager.ContactList;
        // The list is a ring: head marks its end and is no contact itself.
        for (var contact = head.Next; contact != head; contact = contact.Next)
            if (contact.IsTouching)
                Note(contact);
        EndStep();
    }

    /// <summary>Called by the solver: lets those through that pass each other, and those of which none can be pushed.</summary>
    public void Filter(SolverContact contact, ref Manifold before)
    {
        var (first, second) = SidesOf(contact);
        // Kinematic bodies are dynamic to the solver, so without the first test it would push two
        // of them apart.
        contact.Enabled = (IsDynamic(first) || IsDynamic(second)) && Counts(contact, first, second);
    }

    private protected override void Tell(SceneObject whom, Change change, Contact contact)
    {
        switch (change)
        {
            case Change.Enter:
                Tell<IContactEnter, Contact>(whom, contact, static (handler, contact) => handler.OnContactEnter(contact));
                break;
            case Change.Stay:
                Tell<IContactStay, Contact>(whom, contact, static (handler, contact) => handler.OnContactStay(contact));
                break;
            default:
                Tell<IContactExit, Contact>(whom, contact, static (handler, contact) => handler.OnContactExit(contact));
                break;
        }
    }

    private void Note(SolverContact contact)
    {
        var (first, second) = SidesOf(contact);
        // Filter also disables pairs without a dynamic side. Two kinematic bodies that touch are
        // disabled yet count, so they are still reported.
        if (!contact.Enabled && !Counts(contact, first, second))
            return;
        contact.GetWorldManifold(out var normal, out var points);
        // The solver's normal points from first to second, so it is turned round to point away
        // from the other one.
        Note(first, second, points[0].ToStage(), -normal.ToStage());
    }

    private static bool Counts(SolverContact contact, Collider first, Collider second) =>
        first.SolverCollider!.Holds(contact.FixtureA, contact.FixtureB) && second.SolverCollider!.Holds(contact.FixtureB, contact.FixtureA)
        && first.CanCollideWith(second) && !TravelTogether(first.Body, second.Body);

    /// <summary>
    /// Asked both ways, as IsCarriedBy only climbs upwards from the body it is called on.
    /// </summary>
    private static bool TravelTogether(Body? one, Body? other) =>
        one != null && other != null && (one.IsCarriedBy(other) || other.IsCarriedBy(one));

    private static bool IsDynamic(Collider collider) => collider.Body is { IsDynamic: true };

    private static (Collider First, Collider Second) SidesOf(SolverContact contact) =>
        ((Collider)contact.FixtureA.Tag, (Collider)contact.FixtureB.Tag);
}
