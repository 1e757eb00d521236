/*
 * Lists the state types of a config in DataList's order, repeats included.
 */
namespace Game;

public static class StateExtensions
{
    extension(GameplayStatesConfig states)
    {
        public IEnumerable<GameplayStatesType> GetGameplayStatesTypes() => states.DataList.Select(data => data.StatesType);
    }
}
