namespace Stage;

// What components beside a solid collider, or beside its body, implement to hear of contacts, once for each pair of
// colliders of which one belongs to a moving body. They come with the physics steps, 50 times a second, to disabled
// components too.

public interface IContactEnter { void OnContactEnter(Contact contact); }

/// <summary>Called in each physics step while two colliders keep touching, from the one after they met.</summary>
public interface IContactStay { void OnContactStay(Contact contact); }

/// <summary>Called when two colliders part, also because one was switched off or destroyed; the other one may be gone then.</summary>
public interface IContactExit { void OnContactExit(Contact contact); }
