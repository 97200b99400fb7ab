/*
 * Checks which listeners hear of a contact between a wall without a body and a car whose collider
 * sits on a child object. All listeners write into one shared list, so the expected arrays also
 * fix the order in which they are told. TakeHeard empties the list, so each check sees only what
 * came since the last one.
 */
namespace Stage.Tests;

public sealed class ContactTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];

    public void Dispose()
    {
        Assert.Empty(_host.Errors);
        _host.Dispose();
    }

    [Theory]
    [InlineData(BodyKind.Dynamic)]
    [InlineData(BodyKind.Kinematic)]
    public void Both_hear_once_for_each_pair_of_colliders_also_on_the_body_of_a_part(BodyKind kind)
    {
        _host.Root.Add("Wall", (3, 0), Shapes.Make("box"), new Listener(_heard));
        var car = _host.Root.Add("Car", new Body { Kind = kind, GravityFactor = 0 }, new Listener(_heard),
            new SceneObject("Bumper", Shapes.Make("circle"), new Listener(_heard)));
        _host.Play(0.1f);
        Assert.Empty(_heard);

        // The bumper's right edge comes to 2.01 and the wall begins at 2, so they overlap by just
        // 0.01.
        car.Get<Body>()!.Position = (1.01f, 0);
        Step();
        Assert.Equal(["Wall enter Bumper to the right", "Bumper enter Wall to the left", "Car enter Wall to the left"], TakeHeard());
        Step();
        Assert.Equal(["Wall stay Bumper to the right", "Bumper stay Wall to the left", "Car stay Wall to the left"], TakeHeard());
        // The bumper's listener goes with it, so two lines remain, and the wall's still names the
        // destroyed part.
        car.Child("Bumper")!.DestroyNow();
        Step();
        Assert.Equal(["Wall exit Bumper to the right", "Car exit Wall to the left"], TakeHeard());
    }

    /// <summary>
    /// A frame need not contain a physics step, so this plays frames until the clock has counted
    /// one.
    /// </summary>
    private void Step()
    {
        var steps = _host.Host.Clock.StepCount;
        while (steps == _host.Host.Clock.StepCount)
            _host.Frame();
    }

    private string[] TakeHeard()
    {
        string[] heard = [.. _heard];
        _heard.Clear();
        return heard;
    }

    private sealed class Listener(List<string> heard) : Component, IContactEnter, IContactStay, IContactExit
    {
        public void OnContactEnter(Contact contact) => Note("enter", contact);

        public void OnContactStay(Contact contact) => Note("stay", contact);

        public void OnContactExit(Contact contact) => Note("exit", contact);

        /// <summary>
        /// The normal points from the other collider towards the listener. Whatever is not clearly
        /// to the right is written as left.
        /// </summary>
        private void Note(string what, Contact contact) =>
            heard.Add($"{SceneObject.Name} {what} {contact.Other.SceneObject.Name} to the {(contact.Normal.X > 0.99f ? "right" : "left")}");
    }
}
