namespace Game;

/// <summary>
/// One file of the profile. The full name of the class is the file's name and its public members are the keys, in their order.
/// A key that a file lacks keeps what the constructor gave; lists are read by appending, so a constructor leaves them empty.
/// Nonsense is taken out on loading (<see cref="SaneValues"/>); give a number that bounds a loop a <see cref="WithinAttribute"/>.
/// </summary>
public abstract class Model;
