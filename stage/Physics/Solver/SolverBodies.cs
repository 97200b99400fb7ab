/*
 * Walks the linked lists of contacts and joints that the solver keeps on each body, to wake bodies
 * or find a shared joint.
 */
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverKind = nkast.Aether.Physics2D.Dynamics.BodyType;

namespace Stage;

internal static class SolverBodies
{
    /// <summary>Wakes the bodies that sleep on this one, which has changed or moved.</summary>
    public static void Stir(this SolverBody body)
    {
        // Waking a moving body is enough, as the solver's step wakes what touches it; through a
        // static one, waking doesn't spread.
        if (body.BodyType != SolverKind.Static)
        {
            body.Awake = true;
            return;
        }
        for (var edge = body.ContactList; edge != null; edge = edge.Next)
            edge.Other.Awake = true;
    }

    public static bool IsJoinedTo(this SolverBody body, SolverBody other)
    {
        for (var edge = body.JointList; edge != null; edge = edge.Next)
            if (edge.Other == other)
                return true;
        return false;
    }
}
