using ActionKit;
using Game;

namespace Content;

/// <summary>What a builder says about a widget besides its place: its colour, its backing, whom it calls.</summary>
public static class Dressing
{
    extension(SceneObject target)
    {
        /// <summary>Colours its label or image.</summary>
        public SceneObject Tinted(Colour colour)
        {
            target.Require<Graphic>().Colour = colour;
            return target;
        }

        /// <summary>For letters so small that they would drown in the usual outline.</summary>
        public SceneObject ThinlyInked()
        {
            target.Require<Label>().Ink = Theme.ThinInk;
            return target;
        }

        /// <summary>Draws a plate behind a row, column or grid; like a panel, it swallows touches.</summary>
        public SceneObject Backed(Sprite plate) => target.With(new Image { Sprite = plate });

        /// <summary>A click on its button calls the nearest <typeparamref name="T"/> at or above it; in a copy, the copy's.</summary>
        /// <param name="handler">Must capture nothing of the tree.</param>
        public SceneObject Calls<T>(Action<T> handler) where T : class => target.Wire(self =>
            self.Require<Button>().Clicked.AddFixed(() => handler(
                self.InParents<T>() ?? throw new ContentException($"Button \"{self}\": expected a {typeof(T).Name} at or above it."))));

        /// <summary>
        /// Gives its button another sound than a click; none if what it does also happens by itself, and sounds then too.
        /// </summary>
        public SceneObject Sounding(AssetRef<AudioClip> sound)
        {
            target.Require<ButtonLook>().Sound = sound;
            return target;
        }

        /// <summary>A press of its button takes something from the player, be it only a choice: see <see cref="Control.Costs"/>.</summary>
        public SceneObject Costing()
        {
            target.Require<Button>().Costs = true;
            return target;
        }

        /// <summary>Lets a button lose its colour while another matters more.</summary>
        /// <param name="look">Active in the button's own colour.</param>
        public SceneObject Quieting(out TwoStateSpriteImage look)
        {
            target.Having(out Image face, "Face");
            return target.With(look = new()
            {
                Image = face, ActiveSprite = face.Sprite, InactiveSprite = Plates.Face(Theme.Slate, Theme.Radius),
            });
        }

        /// <summary>Without its plate a button is a word that lies flat, for what cannot be pressed and needn't be.</summary>
        public void ShowPlate(bool isShown)
        {
            var colour = Colour.White.WithAlpha(isShown ? 1 : 0);
            target.Require<Image>().Colour = target.Find("Face")!.Require<Image>().Colour = colour;
            target.Require<ButtonLook>().GreysWhenOff = isShown;
        }

        /// <summary>Plays a sound whenever it appears.</summary>
        public SceneObject Sounded(AssetRef<AudioClip> sound) =>
            target.With(new FeedbackPlayer(new SoundFeedback(sound)) { Unscaled = true, PlaysWhenActivated = true });

        /// <summary>On this popup or screen, keys and gamepad begin on that control.</summary>
        public SceneObject Focusing(Control first, bool isOpenChoice = false)
        {
            var scope = target.Require<FocusScope>();
            (scope.First, scope.IsOpenChoice) = (first, isOpenChoice);
            return target;
        }

        /// <summary>Names a component somewhere inside it in passing: the label of a button, the fill of a bar.</summary>
        /// <param name="part">The object to look in, where the first one of that kind is not the one meant.</param>
        public SceneObject Having<T>(out T component, string? part = null) where T : class
        {
            component = (part is null ? target : target.Find(part))?.InChildren<T>(inactiveToo: true)
                ?? throw new ContentException($"Object \"{target}\": expected a {typeof(T).Name} in {part ?? "it"}.");
            return target;
        }
    }
}
