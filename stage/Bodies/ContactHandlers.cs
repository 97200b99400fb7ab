namespace Stage;

// What components beside a solid collider, or beside its body, implement to hear of contacts, once for each pair of
// colliders of which one belongs to a moving body. They come with the physics steps, 50 times a second, to disabled
// components too.

public interface IContactEnter { void OnContactEnter(Contact contact); }

/// <summary>Every step from the one after entering on.</summary>
public interface IContactStay { void OnContactStay(Contact contact); }

/// <summary>Also when one of both was switched off or destroyed; the other one may be gone then.</summary>
public interface IContactExit { void OnContactExit(Contact contact); }
