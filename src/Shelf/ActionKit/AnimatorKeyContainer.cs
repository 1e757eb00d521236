namespace ActionKit;

/// <summary>Names a character's kind of animator; characters with equal keys share one set of parameters.</summary>
public class AnimatorKeyContainer : Script
{
    public string Key = "";

    public virtual string GetCharacterAnimatorKey() => Key;
}
