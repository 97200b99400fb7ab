namespace Stage;

// What components beside a collider implement to hear of triggers, once for each pair of which one is a trigger and one
// has moved. They come with the physics steps, 50 times a second, to disabled components too.

public interface ITriggerEnter { void OnTriggerEnter(Collider other); }

/// <summary>Called in each physics step while two colliders keep touching, from the one after they met.</summary>
public interface ITriggerStay { void OnTriggerStay(Collider other); }

/// <summary>Called when two colliders part, also because one was switched off or destroyed; <c>other</c> may be gone then.</summary>
public interface ITriggerExit { void OnTriggerExit(Collider other); }
