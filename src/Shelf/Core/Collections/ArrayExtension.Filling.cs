/*
 * Fills arrays and collections from a value, a producer or a producer that gets the position. The
 * simpler overloads wrap their argument in a lambda and end in the positional one, which holds the
 * loop.
 */
namespace Game;

// Each of these returns what it has filled.
public static partial class ArrayExtension
{
    /// <summary>
    /// With a reference type, all elements share this one object; the producer overloads can make
    /// one for each.
    /// </summary>
    public static T[] FillWith<T>(this T[] array, T value) => array.FillWith(_ => value);
    public static T[] FillWith<T>(this T[] array, Func<T> produce) => array.FillWith(_ => produce());

    public static T[] FillWith<T>(this T[] array, Func<int, T> produce)
    {
        for (int i = 0; i < array.Length; i++) array[i] = produce(i);
        return array;
    }

    public static T[,] FillWith<T>(this T[,] array, T value) => array.FillWith((_, _) => value);
    public static T[,] FillWith<T>(this T[,] array, Func<T> produce) => array.FillWith((_, _) => produce());

    /// <summary>Column by column; the producer gets row and column.</summary>
    public static T[,] FillWith<T>(this T[,] array, Func<int, int, T> produce)
    {
        // For 2 rows and 3 columns the calls run (0,0), (1,0), (0,1), which matters to a producer
        // with state.
        for (int column = 0; column < array.GetLength(1); column++)
            for (int row = 0; row < array.GetLength(0); row++)
                array[row, column] = produce(row, column);
        return array;
    }

    public static TCollection InitWith<TCollection, T>(this TCollection collection, T value, int count)
        where TCollection : ICollection<T> => collection.InitWith(_ => value, count);

    public static TCollection InitWith<TCollection, T>(this TCollection collection, Func<T> produce, int count)
        where TCollection : ICollection<T> => collection.InitWith(_ => produce(), count);

    /// <summary>Replaces what the collection holds.</summary>
    public static TCollection InitWith<TCollection, T>(this TCollection collection, Func<int, T> produce, int count)
        where TCollection : ICollection<T>
    {
        // Cleared first, so a producer that reads the collection sees only what this call has
        // added.
        collection.Clear();
        // A count of zero or less leaves it empty; a set drops repeated values and may end up
        // smaller than the count.
        for (int i = 0; i < count; i++) collection.Add(produce(i));
        return collection;
    }
}
